/*
 * Draws three panels, the middle one 6 lower, and then paints over them either a jagged hole with
 * two rips or three blossoms.
 */
import type { Picture } from "../../../engine/assets/picture";
import { box, disc, line, type Markup, picture, shape, times } from "../shapes";

/**
 * Steps of 1.257 radians, a fifth of a turn, start straight above the middle; petals overlap, and
 * the yellow disc covers the gap between them.
 */
const blossom = (x: number, y: number, petal: number): Markup =>
	times(5, (i) =>
		disc(x + petal * 1.2 * Math.sin(i * 1.257), y - petal * 1.2 * Math.cos(i * 1.257), petal, "#f58fab"),
	) + disc(x, y, petal * 0.6, "#ffe27a");

/** Three panels of silk, with blossoms on them or a hole. */
export const foldingScreen = (isTorn = false): Picture =>
	picture(
		`folding screen ${isTorn}`,
		126,
		116,
		() =>
			times(
				3,
				(i) =>
					box(2 + i * 41, 4 + (i % 2) * 6, 40, 106, "#8a4f32", 4) +
					box(7 + i * 41, 10 + (i % 2) * 6, 30, 88, "#fff0d2"),
			) +
			(isTorn
				? shape("M44 34L60 26L66 44L84 40L80 62L90 78L66 74L54 88L50 66L36 60z", "#c99a88") +
					line("M16 20L26 44M104 60L112 84", "#c9a06a", 4)
				: blossom(62, 46, 10) + blossom(22, 76, 7) + blossom(104, 34, 7)),
	);
