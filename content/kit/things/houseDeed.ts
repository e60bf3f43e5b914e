import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { at, box, hang, line, picture } from "../shapes";

/** Red, with the house on it. */
export const houseDeed = (height = 130): Picture =>
	picture(`deed of a house ${height}`, height / 1.3, height, () =>
		at(
			0,
			0,
			box(0, 0, 100, 130, "#c9333e", 8) +
				box(0, 0, 12, 130, "#9c2430", 5) +
				hang(icon("house", 66), 56, 52) +
				line("M30 98H82M40 112H72", "#ffd84f", 6),
			height / 130,
		),
	);
