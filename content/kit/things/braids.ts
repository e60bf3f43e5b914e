import type { Picture } from "../../../engine";
import { box, disc, light, oval, picture, shape, times } from "../shapes";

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

/** Somebody had it cut off. */
export const braid = (color = "#5a3a24"): Picture =>
	picture(
		`braid ${color}`,
		80,
		140,
		() =>
			times(5, (i) => disc(40 + (i % 2 ? 9 : -9), 20 + i * 20, 17, color)) +
			times(5, (i) => disc(40 + (i % 2 ? 12 : -6), 16 + i * 20, 6, light(color, 0.3))) +
			box(22, 108, 36, 12, "#e2374a", 5) +
			shape("M28 118H52L46 138H34z", color),
	);
