import { grip } from "../handle";
import { at, box, line, picture, shape } from "../shapes";

/** Of bamboo, for where no hand gets to. */
export const backScratcher = picture(
	{ name: "back scratcher", held: grip() },
	60,
	170,
	() =>
		line("M30 166V56", "#c98f52", 13) +
		shape("M12 58Q8 24 18 20L22 36L26 10L32 34L38 10L42 36L48 20Q54 40 46 58Q30 70 12 58z", "#e6b27a"),
);

/** For characters: a bamboo stem, and a tip with ink. */
export const writingBrush = picture({ name: "writing brush", held: grip(0.2, -0.24) }, 100, 100, () =>
	at(
		50,
		50,
		[
			line("M0 -58V-46", "#d9453b", 4),
			box(-6, -48, 12, 64, "#c99a52", 4),
			line("M-2 -44V12", "#ecc78a", 3),
			box(-8, 10, 16, 9, "#8a5a2c", 3),
			shape("M-9 19H9Q15 38 0 62Q-15 38 -9 19z", "#fff6e4"),
			shape("M-10 38Q0 44 10 38Q8 52 0 62Q-8 52 -10 38z", "#2f2a36"),
		].join(""),
		1,
		40,
	),
);

/** Long and pointed. */
export const ironNail = picture(
	{ name: "nail", held: grip(0, 0.2) },
	44,
	130,
	() =>
		shape("M15 12H29V104L22 128L15 104z", "#8d97a6") +
		box(18, 14, 4, 88, "#dfe6ee", 2) +
		box(2, 2, 40, 13, "#5b6b82", 5),
);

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
