import type { NodeSpec, Picture } from "../../engine";
import { type IconName, icon } from "../kit/icons";
import { at, box, faint, line, markup, oval, picture } from "../kit/shapes";
import { type BoardScene, board, GROUNDS, tileFace } from "./board";
import { solid, wall } from "./physics";
import { type Stage, stage } from "./stage";
import { group, Thing, thing } from "./thing";

/** The floor of the tank, and the upper edge of the tiles above it. */
const FLOOR = -402;
const TOP = 270;
/** The board of fixed size. */
const FIXED = { columns: 11, rows: 8 };
/** How thick the glass is. */
const GLASS = 20;

/** The tank: what falls lies at its bottom, in a fluid of its own colour. */
const tankOf = (width: number, fluid: string): Picture =>
	picture(`tank ${width} ${fluid}`, width, 930, () => {
		const [right, middle] = [width - 6, width / 2];
		return (
			faint(0.88, box(6, 0, width - 12, 918, "#fffaf0", 34)) +
			faint(
				0.9,
				`<path d="M12 640q${middle / 2 - 3} -40 ${middle - 12} 0t${middle - 12} 0v244q0 26 -26 26H38q-26 0 -26 -26z" fill="${fluid}"/>`,
			) +
			line(`M8 20V884q0 32 32 32H${right - 34}q32 0 32 -32V20`, "#ffffff", 12) +
			faint(0.7, line("M34 480V600M34 630V650", "#ffffff", 10))
		);
	});

/** An icon with its shadow: it ends a little above its own lower edge. */
const onGround = (what: IconName, size: number): Picture =>
	picture(
		`${what} ${size} on the ground`,
		size * 1.2,
		size,
		() =>
			faint(0.16, oval(size * 0.6, size * 0.94, size * 0.5, size * 0.05, "#4a2412")) +
			at(size * 0.1, 0, markup(icon(what, size))),
	);

/** What a level shows in which bodies are poured onto a board. */
export interface Pour extends Pick<Stage, "place" | "bubbles"> {
	/** What the tiles show: four kinds, or three on the board of fixed size. */
	readonly tiles: readonly IconName[];
	/** The side of a tile. */
	readonly cell?: number;
	/** 11 columns reach from edge to edge. */
	readonly columns?: number;
	/** The fewer there are, the sooner something gets through. */
	readonly rows?: number;
	/** The colour of what is in the tank. */
	readonly fluid?: string;
	/** The upper edge of the tiles. */
	readonly top?: number;
	/** How the tiles fall, if they do. */
	readonly falls?: BoardScene["falls"];
	/** The nodes that receive the bodies, and where they lie: the level's goal is counted from there. */
	readonly into: Readonly<Record<string, readonly [x: number, y: number]>>;
	/** What else stands on the ground before the tank: the middle of each thing, and its size. */
	readonly props?: readonly (readonly [what: IconName, x: number, size: number])[];
	/** What stands in the tank, under the tiles, and before it. */
	readonly inside?: readonly NodeSpec[];
	readonly before?: readonly (NodeSpec | readonly NodeSpec[])[];
}

/** A glass tank with tiles across it: what gets through them lies at the bottom. Spread it into the level's content. */
export function pourStage({
	place,
	bubbles,
	tiles,
	columns = FIXED.columns,
	rows = tiles.length > 3 ? 4 : FIXED.rows,
	cell = 66,
	top = TOP,
	falls,
	fluid = "#e3b58a",
	into,
	props = [],
	inside = [],
	before = [],
}: Pour) {
	const width = columns * cell + 24;
	const edge = (columns * cell) / 2 + GLASS;
	const [container, managers] = board({
		at: [0, top - (rows * cell) / 2],
		cell: cell,
		size: tiles.length > 3 ? [columns, rows] : undefined,
		tiles: tiles.map((one, i) => tileFace(one, GROUNDS[i], cell)),
		falls,
	});
	return stage({
		place,
		things: [
			thing("tank", tankOf(width, fluid)).at(0, 50),
			wall(1, -edge, 100, GLASS * 2, 1240),
			wall(2, edge, 100, GLASS * 2, 1240),
			wall(3, 0, 660, 800, 40),
			wall(4, 0, FLOOR - 20, 800, 40),
			...inside,
			// The first child is never counted.
			...Object.entries(into).map(([name, place]) => group(name, new Thing("nothing")).at(...place)),
			container,
			solid(new Thing("lid").at(0, top - 10).size(750, 20)),
			...props.map(([what, x, size]) => thing("", onGround(what, size)).anchor(0.5, 0).at(x, -660)),
			...before,
		],
		bubbles,
		beside: [managers],
	});
}

const shelf = picture(
	"shelf",
	300,
	30,
	() => box(0, 0, 300, 24, "#b9763f", 10) + box(0, 0, 300, 14, "#d9955a", 7),
);
const rail = picture("rail", 12, 84, () => box(0, 0, 12, 84, "#b9763f", 6));

/** Somebody on a shelf in the tank, "box7": he must not be pushed off. What he has at the end, "prize", isn't seen before. */
export const onShelf = (somebody: Picture, prize: Thing): Thing[] => [
	solid(thing("box5", shelf).at(0, -132)),
	solid(thing("box6", rail).at(144, -82)),
	solid(thing("box7", somebody).at(0, -78), {
		free: true,
		turns: false,
		shapes: [{ width: 72, height: 78 }],
		density: 1.6,
		friction: 0.4,
	}).holding(prize.hidden()),
];
