import { fading, fadingFrom, glow } from "../gradients";
import { box, dark, light, type Markup, mix, shaded, shape } from "../shapes";
import type { Site } from "./place";
import { FLOOR, HEIGHT, UP } from "./sizes";

// What gives places their depth: light that falls in, shade, and what tall screens show above all others.

const SUN = "#fff3c8";
/** Where a ceiling meets the wall. Ordinary screens begin at 300. */
export const CEILING = 150;

/** The colour of something quite near, so much in the shade. */
export const toned = (color: string, share: number): string => mix(color, shaded(color), share * 0.7);

/** Something quite near whose upper edge, at `top`, is in the light: lower down it lies in the shade. */
export const litAbove = (outline: string, color: string, top: number): Markup =>
	fadingFrom(
		top,
		180,
		[
			[0, toned(color, 0.3)],
			[1, dark(toned(color, 0.9), 0.26)],
		],
		(fill) => shape(outline, fill),
	);

/** A shade from edge to edge: how strong it is at which share of its height. */
export const shade = (
	width: number,
	color: string,
	y: number,
	high: number,
	...steps: (readonly [at: number, opacity: number])[]
): Markup =>
	fading(
		steps.map(([at, opacity]) => [at, color, opacity]),
		(fill) => box(0, y, width, high, fill),
	);

/** The shade on a wall: under the eaves, and behind what stands there. In a room only that, since its corners are dim. */
export const wallShade = (site: Site): Markup =>
	site.indoors
		? shade(site.width, shaded(site.wall), FLOOR - 190, 190, [0, 0], [1, 0.4])
		: shade(site.width, shaded(site.wall), 0, FLOOR, [0, 0.8], [0.7, 0], [1, 0.4]);

/** The sun that falls into a lane while it shines. */
export function sunbeams(site: Site): Markup {
	/** Its edges are soft: it is narrower at each stroke. */
	const beam = (x: number, wide: number, edge: number) =>
		`M${x - 160 + edge * 0.5} ${UP}h${wide * 0.8 - edge}L${x + wide * 1.6 + 500 - edge} ${FLOOR}h${-wide * 1.6 + 2 * edge}z`;
	if (site.dark) return "";
	return fading(
		[
			[0, SUN, 0.14],
			[1, SUN, 0],
		],
		(fill) => [0, 14, 28].map((edge) => shape(beam(0, 150, edge) + beam(200, 80, edge), fill)).join(""),
	);
}

/** The light on a floor: a shadow along the wall, a bright middle, a dim foreground. */
export function floorLight(site: Site): Markup {
	return (
		glow(site.width / 2, FLOOR + 190, site.width * 0.56, 210, mix(SUN, light(site.floor, 0.6), 0.5), 0.42) +
		(site.indoors
			? shade(site.width, shaded(dark(site.floor, 0.3)), FLOOR, 120, [0, 0.78], [0.3, 0.34], [1, 0])
			: shade(site.width, shaded(dark(site.floor)), FLOOR, HEIGHT - FLOOR, [0, 0.5], [0.12, 0], [1, 0.5]))
	);
}

/** The cord of a lamp or lantern that hangs so low. */
export const hungTo = (x: number, y: number, wide = 6): Markup =>
	box(x - wide / 2, UP, wide, y - UP, "#8b5a3c");

/** The wall of a room is deepest high up, where nobody stands: the eye goes down to the people. */
export const deepAbove = ({ width, wall, dark }: Site): Markup =>
	dark ? "" : shade(width, shaded(shaded(wall)), UP, 700 - UP, [0, 0.6], [0.6, 0.5], [1, 0]);
