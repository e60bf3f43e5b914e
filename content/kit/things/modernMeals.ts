import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { at, box, disc, hang, line, markup, oval, picture, shape } from "../shapes";

/** A black plate of glass with a ring that glows. */
export const inductionCooker = (): Picture =>
	picture("induction cooker", 130, 70, () =>
		[
			shape("M18 4H112L128 54H2z", "#232a36"),
			oval(65, 26, 36, 14, "#ff5a3c"),
			oval(65, 26, 30, 11, "#232a36"),
			oval(65, 26, 19, 7, "#ff8a5c"),
			oval(65, 26, 14, 5, "#232a36"),
			box(2, 54, 126, 13, "#4b5563", 4),
			[46, 65, 84].map((x) => disc(x, 60, 3.5, "#53e0c0")).join(""),
		].join(""),
	);

/** A meal that cooks itself in its box. */
export const selfHeatingPot = (): Picture =>
	picture("self-heating pot", 110, 106, () =>
		[
			line("M36 26Q28 16 36 4M56 26Q48 16 56 4M76 26Q68 16 76 4", "#ffffff", 5),
			shape("M8 46H102L92 104H18z", "#e23b3b"),
			box(2, 32, 106, 18, "#2b2b33", 7),
			disc(55, 76, 19, "#ffd23e"),
			at(39, 60, markup(icon("hot-pepper", 32))),
		].join(""),
	);

/** The box on the back of whoever brings a meal. */
export const deliveryBox = (): Picture =>
	picture("delivery box", 100, 100, () =>
		[
			box(4, 16, 92, 82, "#ffc529", 9),
			box(4, 16, 92, 18, "#2b2b33", 7),
			line("M34 16Q50 -4 66 16", "#2b2b33", 7),
			at(27, 42, markup(icon("steaming-bowl", 46))),
		].join(""),
	);

/** It brings what is ordered, and has the face of a cat on its screen. */
export const servingRobot = (...dishes: readonly IconName[]): Picture =>
	picture(`serving robot ${dishes.join()}`, 110, 190, () =>
		[
			shape("M20 22L24 0L46 12zM90 22L86 0L64 12z", "#ffffff"),
			box(43, 50, 24, 124, "#b9c6d4"),
			dishes.map(
				(dish, i) => box(12, 98 + i * 38, 86, 8, "#3aa0f0", 4) + hang(icon(dish, 38), 55, 84 + i * 38),
			),
			line("M14 60V174M96 60V174", "#ffffff", 9),
			box(8, 164, 94, 18, "#ffffff", 8),
			disc(28, 182, 8, "#4b5563") + disc(82, 182, 8, "#4b5563"),
			box(10, 8, 90, 56, "#ffffff", 18),
			box(17, 15, 76, 42, "#26303f", 12),
			line("M32 36q6 -9 12 0M66 36q6 -9 12 0M49 42q3 6 6 0q3 6 6 0M22 40h8M80 40h8", "#6ff0ff", 4),
		]
			.flat()
			.join(""),
	);

/** What strong men are made of. */
export const proteinPowder = (): Picture =>
	picture(
		"protein powder",
		96,
		110,
		() =>
			box(6, 18, 84, 90, "#3f4a63", 12) +
			box(0, 0, 96, 26, "#e0463f", 8) +
			box(14, 36, 68, 60, "#ffffff", 8) +
			hang(icon("flexed-biceps", 56), 48, 66),
	);
