import { type Color, colorOf } from "../figures/colors";
import { dark, disc, drawing, line, mix, shape } from "../shapes";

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
