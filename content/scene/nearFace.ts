import { type HeadName, type Look, portrait } from "../kit/figures";
import { lit } from "../kit/gradients";
import type { IconName } from "../kit/icons";
import { at, box, dark, drawing, faint, type Markup, shape } from "../kit/shapes";
import { bubble } from "./stage";
import { type Thing, thing } from "./thing";

/** A face that fills the screen, and where its middle lies. */
const SIZE = 560;
const MIDDLE = 75;
/** The heads of the icon set are drawn 32 units wide: the eyes of a man at 18, his mouth at 24, his chin at 30. */
const UNIT = SIZE / 32;
/** So much room has what hangs down from a chin. */
const BELOW = 4 * UNIT;

/** Somebody's face from near. */
export const nearFace = (name: string, head: HeadName & IconName, look?: Look): Thing =>
	thing(name, portrait(head, SIZE, { ...look, features: false })).at(0, MIDDLE);

/** Something on the face, drawn in the units of the head. */
export const onFace = (name: string, draw: () => Markup): Thing =>
	thing(
		name,
		drawing(`face ${name}`, SIZE, SIZE + 2 * BELOW, () => at(0, BELOW, draw(), UNIT)),
	).at(0, MIDDLE);

/** A place on the face, for what is made elsewhere. */
export const faceAt = (one: Thing, x: number, y: number): Thing =>
	one.at((x - 16) * UNIT, MIDDLE + (16 - y) * UNIT);

/** Neck and shoulders below the face, down to the end of long screens; `worn` is drawn over them, 700 x 700. */
export const shoulders = (name: string, color: string, worn: () => Markup = () => ""): Thing =>
	thing(
		name,
		drawing(
			`shoulders ${name}`,
			700,
			700,
			() =>
				box(280, 0, 140, 120, "#f8c8a4", 40) +
				// Her chin throws its shadow on it.
				faint(0.5, shape("M280 20H420V60Q350 98 280 60z", "#cf8f6a")) +
				lit(color, (fill) => shape("M0 700V330Q10 130 210 84L350 150L490 84Q690 130 700 330V700z", fill)) +
				shape("M210 84L350 150L490 84L478 70L350 128L222 70z", dark(color, 0.18)) +
				worn(),
		),
	).at(0, -450);

/** What the one with this face says. */
export const faceBubble = (role: string): Thing => bubble(role, 0, 372);
