import { type Color, colorOf } from "../figures/colors";
import { dark, disc, drawing, faint, line, mix, oval, shape } from "../shapes";

/** A pair of stockings, side by side, with their bands at the top. */
export const stockings = (color: Color = "black") => {
	const cloth = colorOf(color);
	return drawing(
		`stockings ${color}`,
		92,
		92,
		() =>
			shape("M44 4H66L64 50Q88 58 86 74Q84 84 58 80Q40 78 42 60z", dark(cloth, 0.16)) +
			shape("M16 8H38L36 54Q60 62 58 78Q56 88 30 84Q12 82 14 64z", cloth) +
			line("M17 14H37M46 10H65", mix(cloth, "#ffffff", 0.6), 7),
	);
};

/** A heavy chain with a coin, as whoever shows his wealth wears it. */
export const goldChain = () =>
	drawing(
		"gold chain",
		120,
		110,
		() =>
			line("M8 4Q20 76 60 78T112 4", "#c98a16", 15) +
			line("M8 4Q20 76 60 78T112 4", "#ffcf4a", 9) +
			disc(60, 84, 24, "#c98a16") +
			disc(60, 82, 21, "#ffcf4a"),
	);

/** Red nose, painted mouth and stars round the eyes: over whatever head has it on. */
export const clownMakeUp = () =>
	drawing(
		"clown's make-up",
		190,
		190,
		() =>
			faint(0.85, oval(95, 156, 46, 24, "#ffffff")) +
			line("M62 150Q95 182 128 150", "#e0363f", 11) +
			faint(0.8, shape("M52 62L64 92L52 122L40 92zM131 62L143 92L131 122L119 92z", "#4f9be8")) +
			disc(40, 138, 13, "#ff8a9a") +
			disc(146, 138, 13, "#ff8a9a") +
			disc(95, 126, 17, "#e0363f") +
			disc(89, 120, 5, "#ff9aa0"),
	);
