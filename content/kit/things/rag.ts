import type { Picture } from "../../../engine/assets/picture";
import { dark, line, picture, shape } from "../shapes";

/** What one wipes with: an old cloth, folded once. */
export const rag = (color = "#7fb3d9", fold = "#a9d0ea"): Picture =>
	picture(
		`rag ${color} ${fold}`,
		96,
		84,
		() =>
			shape("M8 30Q30 16 52 24T90 18Q86 48 92 74Q62 84 40 74T6 78Q12 54 8 30z", color) +
			shape("M8 30Q30 16 52 24T90 18Q88 34 78 44Q52 52 32 44T8 30z", fold) +
			line("M22 56q22 8 42 2M26 66q16 5 30 2M60 30q12 2 20 -3", dark(color, 0.2), 3),
	);
