import type { Picture } from "../../../engine";
import { at, box, light, line, oval, picture, shape, times } from "../shapes";

/** Two plaits with ribbons, as they hang on the shoulders. */
export const braids = (hair = "#5b3d32", gleam = "#6f4b3d"): Picture =>
	picture(`braids ${hair}`, 190, 110, () =>
		[22, 168]
			.map(
				(x) =>
					times(5, (i) => oval(x, 14 + i * 15, 17 - i * 1.6, 12, i % 2 ? hair : gleam)) +
					box(x - 11, 82, 22, 9, "#f0464d", 4) +
					shape(`M${x - 8} 90h16l5 17h-26z`, hair),
			)
			.join(""),
	);

/** Somebody had it cut off: strands meet in the middle, and below the ribbon the hair is loose. */
export const braid = (color = "#5a3a24"): Picture =>
	picture(
		`braid ${color}`,
		80,
		140,
		() =>
			shape("M30 112L20 138L30 134L36 140L43 134L51 140L61 136L50 112z", color) +
			times(6, (i) =>
				[-1, 1]
					.map((side) =>
						at(
							40 + side * 11,
							16 + i * 16,
							oval(0, 0, 18, 10, light(color, side < 0 ? 0.1 : 0.22)) +
								line("M-11 -1Q0 -6 11 -1", light(color, 0.42), 2.5),
							1,
							side * -42,
						),
					)
					.join(""),
			) +
			box(24, 106, 32, 12, "#e2374a", 5),
	);
