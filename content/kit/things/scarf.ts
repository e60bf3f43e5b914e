import { type Color, colorOf } from "../figures/colors";
import { box, dark, drawing, shape } from "../shapes";

/** A scarf as somebody wears it: round the neck, one end over the chest. */
export const scarf = (color: Color = "red") => {
	const cloth = colorOf(color);
	return drawing(
		`worn scarf ${color}`,
		150,
		128,
		() =>
			[0, 1, 2].map((i) => box(95 + i * 11, 108, 7, 16, dark(cloth, 0.2), 3)).join("") +
			shape("M88 42L124 36L130 112L94 114z", dark(cloth, 0.1)) +
			shape("M90 70L127 65L128 79L91 84z", "#ffffff") +
			shape("M20 9Q75 40 130 9Q146 8 147 24Q146 38 130 47Q75 70 20 47Q4 38 3 24Q4 8 20 9z", cloth) +
			shape("M20 9Q75 40 130 9Q138 9 142 13Q75 50 8 13Q12 9 20 9z", dark(cloth, 0.14)),
	);
};
