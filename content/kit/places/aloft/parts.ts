import { fading, lit } from "../../gradients";
import { channels, dark, doubled, light, line, type Markup, mix, shape } from "../../shapes";
import { choice } from "../../variety";
import type { Site } from "../place";

// What hangs from ceilings is drawn round x = 0, as high as it is in a place. Tall phones begin at -85, ordinary ones at 303:
// all of it ends above that.

/** So far up tall phones show a room. */
export const SEEN_FROM = -85;

/** A colour as it looks up there: nearer to that of the wall than what people have with them. */
export const aloft = ({ wall, dark: night }: Site, color: string, share = 0.76): string =>
	// The light of a lamp hardly gets up there: it would be lost in the dark.
	night ? light(mix(wall, color, Math.min(0.8, share)), 0.3) : mix(wall, color, Math.min(0.92, share + 0.12));

const PAINTS = ["#d9694c", "#4f9a94", "#5f86c0", "#dfa23c", "#a56a9c"] as const;

/** One that stands out from the wall. */
export function dyed(site: Site, about = 70): string {
	const wall = channels(site.wall);
	const mean = wall.reduce((sum, one) => sum + one, 0) / 3;
	// Whose red, green and blue lean another way than those of the wall.
	const unlike = (color: string) => {
		const own = channels(color);
		const middle = own.reduce((sum, one) => sum + one, 0) / 3;
		return own.reduce((sum, one, i) => sum + (one - middle) * ((wall[i] ?? 0) - mean), 0) < 400;
	};
	const some = PAINTS.filter(unlike);
	return choice(site.variety, about, some.length ? some : PAINTS);
}

/** A shadow far behind, on the wall. */
export const shadow = (d: string): Markup =>
	`<path transform="translate(28 26)" d="${d}" fill="#4a2412" fill-opacity=".1"/>`;

/** A colour made from another one. What shines is written in capitals, and so is all that is made from it. */
const like = (first: string, made: string) => (first === first.toLowerCase() ? made : made.toUpperCase());
export const dimmer = (color: string, share: number): string => like(color, dark(color, share));

/** Paper or glass with a light in it, which is on as soon as it gets dark. */
export const glowing = ({ time }: Site, color: string): string =>
	time === "day" ? color : mix(color, "#ffc45e", 0.45).toUpperCase();

/** Something of one colour, with light from the upper left, or with its own. */
export const solid = (d: string, color: string): Markup =>
	color === color.toLowerCase()
		? lit(color, (fill) => shape(d, fill))
		: fading(
				[
					[0, color],
					[0.6, like(color, light(color, 0.4))],
					[1, color],
				],
				(fill) => shape(d, fill),
			);

/** The same with a shadow. */
export const hanging = (d: string, color: string): Markup => shadow(d) + solid(d, color);

/** Round bars and pipes: the light lies along them. */
export const tube = (d: string, wide: number, color: string): Markup =>
	line(d, dark(color, 0.28), wide) +
	`<g transform="translate(${-wide / 14} ${-wide / 14})">${line(d, color, Math.round(wide * 0.8))}${line(d, light(color, 0.22), Math.round(wide * 0.46))}${line(d, light(color, 0.5), Math.round(wide * 0.14))}</g>`;

/** A closed circle as a part of an outline. */
export const ring = (x: number, y: number, rx: number, ry = rx): string =>
	`M${x - rx} ${y}a${rx} ${ry} 0 1 1 0 .1z`;

/** From here on cords and the like come down. Pieces are drawn smaller than this: a view that comes down still shows no end of them. */
export const CEILING = -1000;

/** Cords from the ceiling down to these places. */
export const cords = (site: Site, list: readonly (readonly [x: number, y: number])[], wide = 4): Markup =>
	line(list.map(([x, y]) => `M${x} ${CEILING}V${y}`).join(""), dark(site.wall, 0.45), wide);

/** The same strokes in two colours, of which the second is narrower, and lies a little towards the light. */
export const twice = (d: string, color: string, wide: number, bright: string, narrow: number): Markup =>
	doubled(
		d,
		`stroke="${color}" stroke-width="${wide}" stroke-linecap="round"`,
		`stroke="${bright}" stroke-width="${narrow}" x="-2" y="-3"`,
	);
