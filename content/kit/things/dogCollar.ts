import type { Picture } from "../../../engine/assets/picture";
import { type Color, colorOf } from "../figures/colors";
import { at, disc, drawing, line } from "../shapes";

/** For `wears` of a "dog" as large as that: it lies round its neck, below the face. */
export const dogCollar = (size: number, color: Color = "red"): Picture =>
	drawing(`${color} collar of a dog of ${size}`, size, size, () =>
		at(0, 0, line("M23 52Q38 54 47 41", colorOf(color), 7) + disc(29, 59, 5, "#ffcb45"), size / 100),
	);
