import { grip } from "../handle";
import { at, box, line, picture, shape } from "../shapes";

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
