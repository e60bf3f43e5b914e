import type { Picture } from "../../../engine/assets/picture";
import { type Color, colorOf } from "../figures/colors";
import { at, box, dark, disc, drawing, line, type Markup, shape } from "../shapes";

/** For `wears` of a "dog" as large as that: what is drawn in hundredths of it lies round its neck, below the face. */
const roundNeck = (name: string, size: number, draw: () => Markup): Picture =>
	drawing(`${name} of a dog of ${size}`, size, size, () => at(0, 0, draw(), size / 100));

export const dogCollar = (size: number, color: Color = "red"): Picture =>
	roundNeck(
		`${color} collar`,
		size,
		() => line("M23 52Q38 54 47 41", colorOf(color), 7) + disc(29, 59, 5, "#ffcb45"),
	);

export const dogScarf = (size: number, color: Color = "red"): Picture => {
	const cloth = colorOf(color);
	return roundNeck(
		`${color} scarf`,
		size,
		() =>
			[0, 1, 2].map((i) => box(24 + i * 5, 70, 3, 7, dark(cloth, 0.2), 1)).join("") +
			shape("M23 42L36 40L38 72L22 72z", dark(cloth, 0.1)) +
			shape("M22 60H37.5L37.8 65H22z", "#ffffff") +
			line("M22 43Q36 42 46 29", cloth, 12),
	);
};
