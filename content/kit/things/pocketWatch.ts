import type { Picture } from "../../../engine/assets/picture";
import { box, disc, line, picture, times } from "../shapes";

/** It hangs from its chain. */
export const pocketWatch = (): Picture =>
	picture(
		"pocket watch",
		110,
		130,
		() =>
			line("M55 26Q58 4 84 6T104 28", "#c98a1e", 5) +
			box(47, 18, 16, 18, "#d99a1f", 4) +
			disc(55, 80, 46, "#f5b730") +
			disc(55, 80, 35, "#fffaf0") +
			times(4, (i) =>
				disc(55 + 28 * Math.sin((i * Math.PI) / 2), 80 - 28 * Math.cos((i * Math.PI) / 2), 3.5, "#8a5a35"),
			) +
			line("M55 58V80L70 90", "#3a3340", 6),
	);
