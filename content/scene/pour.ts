import type { NodeSpec, Picture } from "../../engine";
import { type IconName, icon } from "../kit/icons";
import { at, box, dark, drawing, faint, light, markup, oval, shape } from "../kit/shapes";
import { type BoardScene, board, GROUNDS, tileFace } from "./board";
import { solid, wall } from "./physics";
import { type Stage, stage } from "./stage";
import { inFront } from "./tall";
import { frontOf, TANK, tankOf, type Vessel } from "./tanks";
import { group, Thing, thing } from "./thing";
import { words } from "./words";

/** The upper edge of the tank, its floor, and the upper edge of the tiles above it. */
const TOP_EDGE = 515;
const FLOOR = -402;
const TOP = 270;
/** The board of fixed size. */
const FIXED = { columns: 11, rows: 8 };
/** How thick the glass is. */
const GLASS = 20;

/** An icon with its shadow: it ends a little above its own lower edge. */
const onGround = (what: IconName, size: number): Picture =>
	drawing(
		`${what} ${size} on the ground`,
		size * 1.2,
		size,
		() =>
			faint(0.16, oval(size * 0.6, size * 0.94, size * 0.5, size * 0.05, "#4a2412")) +
			at(size * 0.1, 0, markup(icon(what, size))),
	);

/** Where the feet of what stands before the tank are, and how high the bench is on which several things stand. */
const FRONT = -660;
const BENCH = 74;
const bench = (width: number): Picture => {
	const wood = "#d59a5c";
	return drawing(`bench ${width}`, width, BENCH + 14, () => {
		const leg = (x: number) => shape(`M${x} 18h26l-5 60h-16z`, dark(wood, 0.3));
		return (
			faint(0.18, oval(width / 2, 78, width * 0.48, 9, "#4a2412")) +
			leg(22) +
			leg(width - 48) +
			box(0, 2, width, 24, dark(wood, 0.24), 8) +
			box(0, 0, width, 18, wood, 8) +
			box(10, 2, width - 20, 5, light(wood, 0.4), 2)
		);
	});
};
const standsBefore = (one: NodeSpec): one is Thing => one instanceof Thing && (one.y ?? 0) < FRONT + 20;

/** Some things before the tank: a single one lies on the ground, several stand on a bench. */
function standing(props: NonNullable<Pour["props"]>): Thing[] {
	const things = (from: number, y: number) =>
		props.map(([what, x, size]) =>
			thing("", onGround(what, size))
				.anchor(0.5, 0)
				.at(x - from, y),
		);
	if (props.length < 2) return things(0, FRONT).map((one) => inFront(one));
	const left = Math.min(...props.map(([, x, size]) => x - size / 2)) - 14;
	const right = Math.max(...props.map(([, x, size]) => x + size / 2)) + 14;
	const middle = (left + right) / 2;
	const seat = thing("", bench(right - left)).anchor(0.5, 0);
	const high = BENCH + Math.max(...props.map(([, , size]) => size));
	return [
		inFront(
			group("", seat, things(middle, BENCH))
				.size(right - left, high)
				.anchor(0.5, 0)
				.at(middle, FRONT),
		),
	];
}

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
	/** What the tank is. */
	readonly vessel?: Vessel;
	/** The colour of what is in it; null if it is still dry. */
	readonly fluid?: string | null;
	/** … and the colour of the room above it, where what falls is pale. */
	readonly air?: string;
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
	/** The tiles lie over all that, too. */
	readonly tilesInFront?: boolean;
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
	vessel = "glass",
	fluid = "#e3b58a",
	air,
	into,
	props = [],
	inside = [],
	before = [],
	tilesInFront = false,
}: Pour) {
	const width = columns * cell + 24;
	const front = frontOf(vessel, width);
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
		isFixed: true,
		things: [
			thing("tank", tankOf(width, fluid, air)).at(0, TOP_EDGE - TANK.height / 2),
			wall(1, -edge, 100, GLASS * 2, 1240),
			wall(2, edge, 100, GLASS * 2, 1240),
			wall(3, 0, 660, 800, 40),
			wall(4, 0, FLOOR - 20, 800, 40),
			...inside,
			// The first child is never counted.
			...Object.entries(into).map(([name, place]) => group(name, new Thing("nothing")).at(...place)),
			...(tilesInFront ? [] : [container]),
			thing("front", front).at(0, TOP_EDGE - front.height / 2),
			solid(new Thing("lid").at(0, top - 10).size(750, 20)),
			...standing(props),
			...before.flat().map((one) => (standsBefore(one) ? inFront(one) : one)),
			...(tilesInFront ? [container] : []),
		],
		bubbles,
		beside: [managers],
	});
}

/** Written on the back of the tank: how many have got through, and how many must. */
export const tally = (goal: number, y: number, x = 0): Thing =>
	words(`0/${goal}`, 84, [420, 92], 0xa0683a, "tally").at(x, y);

const WOOD = "#d9955a";
const shelf = (color: string) =>
	drawing(
		`shelf ${color}`,
		300,
		30,
		() => box(0, 0, 300, 24, dark(color, 0.18), 10) + box(0, 0, 300, 14, color, 7),
	);
const rail = (color: string) =>
	drawing(`rail ${color}`, 12, 84, () => box(0, 0, 12, 84, dark(color, 0.18), 6));

/** Somebody on a shelf in the tank, "box7": he must not be pushed off. What he has at the end, "prize", isn't seen before. */
export const onShelf = (somebody: Picture, prize: Thing, color = WOOD): Thing[] => [
	solid(thing("box5", shelf(color)).at(0, -132)),
	solid(thing("box6", rail(color)).at(144, -82)),
	solid(thing("box7", somebody).at(0, -78).inSight(), {
		free: true,
		turns: false,
		shapes: [{ width: 72, height: 78 }],
		density: 1.6,
		friction: 0.4,
	}).holding(prize.hidden()),
];
