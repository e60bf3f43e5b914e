import type { Picture } from "../../../engine";
import { box, oval, picture, shape, times } from "../shapes";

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
