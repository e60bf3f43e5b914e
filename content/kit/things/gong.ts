import type { Picture } from "../../../engine/assets/picture";
import { disc, line, picture } from "../shapes";

/** It hangs from its cord, with the mallet beside it. */
export const gong = (): Picture =>
	picture(
		"gong",
		100,
		100,
		() =>
			line("M24 26Q44 2 66 24", "#a5342c", 5) +
			disc(45, 56, 38, "#b07a24") +
			disc(43, 54, 35, "#f0b93c") +
			disc(43, 54, 23, "#dda02c") +
			disc(42, 53, 11, "#ffd976") +
			line("M96 30L80 72", "#8a5a35", 7) +
			disc(78, 78, 12, "#e5343c"),
	);
