/*
 * Draws a bad smell in two sizes: a cloud of overlapping discs with wavy lines over it, and a
 * small picture of three wavy lines alone.
 */
import type { Picture } from "../../../engine/assets/picture";
import { disc, line, picture } from "../shapes";

/**
 * Centre x, centre y and radius. The lighter discs are 32 smaller in radius, so each radius has to
 * stay above that.
 */
const PUFFS = [
	[190, 380, 150],
	[340, 250, 170],
	[520, 220, 180],
	[690, 330, 150],
	[430, 420, 190],
	[600, 470, 140],
	[270, 500, 120],
];
/** A cloud that one would rather not be in. */
export const stench = (): Picture =>
	picture(
		{ name: "stench", flies: true },
		860,
		640,
		() =>
			PUFFS.map(([x, y, radius]) => disc(x, y, radius, "#b5c94f")).join("") +
			PUFFS.map(([x, y, radius]) => disc(x - 14, y - 18, radius - 32, "#c6d866")).join("") +
			line(
				"M150 330q-26 -34 0 -68t0 -68M460 130q-26 -34 0 -60t0 -60M720 250q-26 -34 0 -68t0 -68M590 160q-20 -26 0 -52t0 -52",
				"#8ea436",
				12,
			),
	);

/** It rises from what smells. */
export const stink = (): Picture =>
	picture({ name: "stink", flies: true }, 120, 120, () =>
		[18, 58, 98].map((x, i) => line(`M${x} ${110 - i * 6}q-16 -18 0 -36t0 -36`, "#7f9a2c", 9)).join(""),
	);
