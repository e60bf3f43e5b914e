import { type NodeSpec, Skeleton } from "../../engine";
import { SceneLight } from "../../game/scripts/toolkit/SceneLight";
import { airOf } from "../kit/places/place";
import { shineOf } from "../kit/shining";
import { group, type Thing } from "./thing";
import { white } from "./veil";

/** What is as wide belongs to the place: a hillside, a wall. */
const WIDE = 700;

/** The light of a scene's place, which falls on all that is in it. */
const sceneLight = (): Thing => group("light").with(SceneLight, { airOf, shineOf, veil: white });

/** Puts the light of a scene behind its things, but before the large ones at the back: lamps are seen to shine on those. */
export function withLight(things: readonly NodeSpec[]): NodeSpec[] {
	const first = things.findIndex(({ components = [] }) => components.some(({ type }) => type === Skeleton));
	const back = things.slice(0, Math.max(0, first));
	const ground = back.findLastIndex(({ width = 0, scaleX = 1 }) => width * Math.abs(scaleX) >= WIDE) + 1;
	return [...things.slice(0, ground), sceneLight(), ...things.slice(ground)];
}
