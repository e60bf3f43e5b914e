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
			shape("M12 8Q75 40 138 8Q148 22 144 38Q75 78 6 38Q2 22 12 8z", cloth) +
			shape("M12 8Q75 40 138 8L141 15Q75 48 9 15z", dark(cloth, 0.14)),
	);
};
