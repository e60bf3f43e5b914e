import { Align, DESIGN, type NodeSpec, type Picture, ref, ScrollView } from "../../engine";
import { UNEASY } from "../../game/scripts";
import { breathe, type HeadName, hop, type Look, type Motion } from "../kit/figures";
import { framed } from "../kit/framed";
import type { IconName } from "../kit/icons";
import { table } from "../kit/things";
import { countPill, ui } from "../kit/ui";
import { type Placed, placedThing, put } from "./findScene";
import { standInFrame } from "./inFrame";
import { type Afterwards, afterwards } from "./lastWord";
import { inPlace, person, uneasy } from "./people";
import { group, Thing, thing } from "./thing";
import { words } from "./words";

const WIDTH = 730;
const HEIGHT = 350;
/** From one painting to the next; its plate hangs over its lower edge. */
const STEP = 394;
/** What the panel covers, above and below. */
const PANEL = { top: 136, bottom: 150 };
const GOLD = "#e0a344";

/** From an icon's middle down to where it stands, as a share of its size. */
const ICON_FOOT = 0.44;

/** A detail that is wrong until it is tapped. */
interface Mistake {
	readonly wrong: Placed;
	readonly right: Placed;
}

/**
 * Something that doesn't belong into a painting, and what should be there: on the same ground, and of another size if one
 * is named.
 */
export function mistaken(
	wrong: IconName | Picture,
	right: IconName | Picture,
	x: number,
	y: number,
	size = 90,
	turn = 0,
	rightSize = size,
): Mistake {
	const foot = y - ICON_FOOT * (size - rightSize);
	return { wrong: put(wrong, x, y, size, turn), right: put(right, x, foot, rightSize, turn) };
}

/** A table at the lower edge of a painting, for what doesn't lie on floors. Things stand on it at y = -82. */
export const tableInFront = (width = 690, x = 0, cloth?: string): Placed =>
	put(table({ width, height: 78, cloth }), x, -117, width);

/**
 * Somebody in a painting: he hops for joy when something near him has been put right. His face is what he makes of it until
 * nothing is wrong there any more. Whoever has a pose of his own keeps it, or is glad in a way of his own: he may be so large
 * that a hop would take him out of the frame.
 */
export const painted = (
	head: HeadName,
	x: number,
	{ face = "startled", ...look }: Look = {},
	size = 0.55,
	y = -148,
	idle?: Motion,
	marvels: Motion = idle ? inPlace(idle, "happy") : hop({ face: "happy" }),
): Thing =>
	uneasy(person("", head, look, { idle: idle ?? breathe, marvels }, { [UNEASY]: { face } }))
		.at(x, y)
		.scaled(size);

/** A painting of the gallery; its things are measured from its middle, back to front. */
export interface Painting {
	/** What its plate says. */
	title: string;
	/** What it shows; a place 1200 wide shows things in a good size. */
	place: Picture;
	things: readonly (Placed | Mistake | Thing)[];
}

/** A tall gallery in which wrong details have to be tapped, and who comes when all of them are right. */
export function gallery(
	wall: Picture,
	last: Afterwards,
	paintings: readonly Painting[],
): { scene: NodeSpec[] } {
	const wrong: Thing[] = [];
	const right: Thing[] = [];
	const height = PANEL.top + paintings.length * STEP + PANEL.bottom;
	const hung = paintings.map(({ title, place, things }, i) => {
		const y = height / 2 - PANEL.top - STEP * i - HEIGHT / 2;
		for (const one of things) {
			if (!("wrong" in one)) continue;
			const name = `prop${wrong.length + 1}`;
			const hang = (placed: Placed) => placedThing({ ...placed, y: placed.y + y }, name);
			wrong.push(hang(one.wrong));
			right.push(hang(one.right).hidden());
		}
		const before = things.map((one) =>
			one instanceof Thing ? one : placedThing("wrong" in one ? one.wrong : one, ""),
		);
		standInFrame(place, { width: WIDTH, height: HEIGHT, above: 60 }, before);
		const shown = things.flatMap((one, k) =>
			one instanceof Thing ? [one] : "wrong" in one ? [] : [placedThing(one, `thing${k}`)],
		);
		const backdrop = placedThing(put(framed(place, WIDTH, HEIGHT, { frame: GOLD }), 0, 0, WIDTH), "backdrop");
		return group(`painting${i}`, backdrop, shown, plate(title)).at(0, y);
	});
	const content = new Thing("content")
		// Its top is seen first, so that those paintings are drawn before the others.
		.at(0, (DESIGN.height - height) / 2)
		.size(750, height)
		.holding(hung, group("wrong", wrong), group("correct", right));
	const window = group("scrollView", content)
		.with(Align, { fill: true })
		.with(ScrollView, { content: ref(content), horizontal: false, vertical: true });
	return { scene: [thing("wall", wall), window, afterwards(wall, last)] };
}

function plate(title: string): Thing {
	return thing("plate", countPill(240, 58))
		.at(0, -HEIGHT / 2 - 4)
		.holding(words(title, 32, [200, 44], ui.text, "title").at(0, 4));
}
