import { fadingFrom, glow } from "../gradients";
import { type Markup, mix, shaded, shape } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";
import { FLOOR, screensOf, WIDTH } from "./sizes";

// What the sun does to the ground under the open sky: people stand where it is bright. It shines from the left, so what
// throws a shadow into the picture stands beyond its left edge.

const SUN = "#fff3c0";

/** The outline of an oval; one that turns the other way is a hole in those around it. */
const round = (x: number, y: number, rx: number, ry: number, hole = false) =>
	`M${x - rx} ${y}a${rx} ${ry} 0 1 ${hole ? 0 : 1} ${2 * rx} 0a${rx} ${ry} 0 1 ${hole ? 0 : 1} ${-2 * rx} 0z`;

/** The shadow of a crown, with the sun in its gaps. */
const CROWN =
	round(60, 96, 230, 44) +
	round(230, 128, 150, 36) +
	round(110, 166, 210, 44) +
	round(350, 158, 70, 20) +
	round(300, 92, 56, 15) +
	round(150, 104, 34, 9, true) +
	round(226, 138, 40, 10, true) +
	round(96, 176, 30, 8, true) +
	round(290, 160, 22, 6, true);

/** Long shadows of trees that stand in a row. */
const ROW = [
	[30, 250],
	[92, 330],
	[166, 210],
]
	.map(
		([y = 0, long = 0]) =>
			`M0 ${y}L${long} ${y + long * 0.16}v11L0 ${y + 20}z${round(long + 70, y + Math.round(long * 0.18) + 12, 96, 19)}${round(long + 130, y + Math.round(long * 0.18) + 20, 70, 13)}`,
	)
	.join("");

/** That of a cloud: only the middle is bright. */
const CLOUD = "M0 60Q150 20 320 38T620 30T900 14V52Q760 84 640 62T420 64T230 92T0 150z";

const SHADOWS = [CROWN, ROW, CLOUD] as const;

/** Sun on the middle of the ground, and the shadow of something that isn't in the picture: of trees only where some grow. */
export function sunOnGround({ width, floor, variety }: Site, trees: boolean): Markup {
	const deep = mix(shaded(shaded(floor)), "#27407a", 0.3);
	// In a wide place the others would begin somewhere in the middle.
	const shadow = width > WIDTH ? CROWN : trees ? choice(variety, 48, SHADOWS) : CLOUD;
	return screensOf(width)
		.map((screen) => {
			const middle = width / 2 + screen * WIDTH;
			return (
				glow(middle + 70, FLOOR + 150, 470, 130, mix(floor, SUN, 0.7), 0.55) +
				fadingFrom(
					0,
					270,
					[
						[0, deep, 0.3],
						[1, deep, 0.14],
					],
					(fill) =>
						shape(shadow, fill).replace(
							"<path",
							`<path transform="translate(${middle - WIDTH / 2} ${FLOOR})"`,
						),
				)
			);
		})
		.join("");
}
