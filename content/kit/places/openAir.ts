import { glow } from "../gradients";
import { type Markup, mix, shaded } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";
import { FLOOR, screensOf, WIDTH } from "./sizes";

// What the sun does to the ground under the open sky: people stand where it is bright.

const SUN = "#fff0a8";

/** The shadow of a tree that stands beside the picture, leaf by leaf: from its edge, below the horizon, and how wide. */
const LEAVES = [
	[10, 108, 120],
	[186, 92, 54],
	[120, 146, 90],
	[250, 172, 58],
	[30, 196, 120],
	[110, 256, 110],
] as const;

const leaves = LEAVES.map(([x, y, wide]) => {
	const high = Math.round(wide * 0.5);
	return `M${x - wide} ${y}q${wide}-${high} ${wide * 2} 0q-${wide} ${high}-${wide * 2} 0z`;
}).join("");

/** Sun on the middle of the ground, and beside it the shadow of a tree that isn't in the picture. */
export function sunOnGround({ width, floor, variety }: Site): Markup {
	const deep = mix(shaded(shaded(floor)), "#27407a", 0.3);
	const side = choice(variety, 48, [-1, 1]);
	return screensOf(width)
		.map((screen) => {
			const middle = width / 2 + screen * WIDTH;
			// Screens show less than the whole place.
			const edge = middle + side * 400;
			return (
				glow(middle - side * 90, FLOOR + 130, 400, 120, SUN, 0.5) +
				`<path transform="translate(${edge} ${FLOOR}) scale(${-side} 1)" opacity=".25" fill="${deep}" d="${leaves}"/>`
			);
		})
		.join("");
}
