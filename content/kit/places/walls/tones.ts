import { box, boxes, dark, dots, light, line, mix, shape } from "../../shapes";
import type { Site } from "../place";

// What people hang on their walls is in the colours of the wall, so that it never competes with what a level is about. None of
// it can be read, and none looks like something to find.

/** The colours of a wall's things. */
export interface Tones {
	readonly wall: string;
	readonly wood: string;
	readonly paper: string;
	readonly metal: string;
	readonly leaf: string;
	/** Of the shadow that they throw on the wall. */
	readonly shade: string;
	/** Some others, which are different in each room. */
	readonly tints: readonly [string, string, string, string];
	readonly variety: number;
}

const TINTS = ["#c8694c", "#4f8f86", "#d39a3c", "#5f7fb0", "#a8688a"];

export function tonesOf({ wall, variety }: Site): Tones {
	const tint = (i: number) => mix(wall, TINTS[(i + variety) % TINTS.length] ?? wall, 0.52);
	return {
		wall,
		wood: mix(wall, "#8a5433", 0.58),
		paper: light(wall, 0.72),
		metal: mix(wall, "#77808c", 0.5),
		leaf: mix(wall, "#4f8a5c", 0.58),
		shade: dark(wall, 0.17),
		tints: [tint(0), tint(1), tint(2), tint(3)],
		variety,
	};
}

export type Box = readonly [x: number, y: number, width: number, height: number];

const moved = (list: readonly Box[], x: number, y: number) =>
	list.map(([left, top, width, height]) => [left + x, top + y, width, height] as const);

export const inset = (list: readonly Box[], by: number) =>
	list.map(([x, y, width, height]) => [x + by, y + by, width - 2 * by, height - 2 * by] as const);

/** Boxes that hang there, with their shadows. */
export const hung = (t: Tones, fill: string, list: readonly Box[]) =>
	boxes(t.shade, moved(list, 7, 10)) + boxes(fill, list);

/** The same of any outline. */
export const cast = (t: Tones, d: string, fill: string) =>
	`<path transform="translate(7 10)" d="${d}" fill="${t.shade}"/>${shape(d, fill)}`;

/** A board on the wall, on which things stand: `y` is its upper edge. */
export const board = (t: Tones, x: number, y: number, width: number) =>
	box(x + 8, y + 12, width - 4, 16, t.shade) +
	boxes(dark(t.wood, 0.2), [
		[x + 26, y + 10, 10, 20],
		[x + width - 36, y + 10, 10, 20],
	]) +
	box(x, y, width, 13, t.wood) +
	box(x, y, width, 4, light(t.wood, 0.35));

/** Places in rows of five, from the first one on. */
export const inFives = (count: number, x: number, y: number, right: number, down: number) =>
	Array.from({ length: count }, (_, i) => [x + (i % 5) * right, y + Math.floor(i / 5) * down] as const);

/** A plant whose leaves hang over the edge of a shelf. */
export const trailing = (t: Tones, x: number, foot: number, long: number) =>
	shape(`M${x - 24} ${foot - 38}h48l-7 38h-34z`, t.tints[2]) +
	`<path d="M${x - 14} ${foot - 42}q-36 -14 -38 34t-6 ${long}M${x + 12} ${foot - 42}q34 -16 34 28t8 ${Math.round(long * 0.5)}M${x - 16} ${foot - 50}q18 -16 34 0M${x} ${foot - 60}v-4" fill="none" stroke="${t.leaf}" stroke-width="19" stroke-linecap="round" stroke-dasharray=".1 14"/>`;

/** A vase with a twig. */
export const vase = (t: Tones, x: number, foot: number) =>
	line(
		`M${x} ${foot - 50}q-4 -40 -26 -62M${x} ${foot - 50}q2 -48 22 -74M${x - 8} ${foot - 84}l18 -22`,
		t.wood,
		4,
	) +
	dots(t.tints[0], 15, [
		[x - 26, foot - 112],
		[x - 12, foot - 94],
		[x + 22, foot - 124],
		[x + 12, foot - 104],
		[x + 4, foot - 76],
	]) +
	shape(
		`M${x - 9} ${foot - 56}h18q-2 10 8 20q12 18 -5 36h-24q-17 -18 -5 -36q10 -10 8 -20z`,
		mix(t.tints[1], t.paper, 0.3),
	);
