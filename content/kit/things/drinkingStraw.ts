import { grip } from "../handle";
import { line, picture } from "../shapes";

/** Bent at its upper end. */
export const drinkingStraw = picture(
	{ name: "drinking straw", held: grip(0, 0.3) },
	76,
	150,
	() =>
		line("M24 144V50L62 14", "#2f9fb8", 15) +
		line("M24 142V54M30 44L60 16", "#bff0f7", 6) +
		line("M15 62H33M15 53H33M18 43L32 52M25 34L37 46", "#1f7f96", 4),
);
