import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { box, hang, line, picture } from "../shapes";

/** Red, with the house on it. */
export const houseDeed = (): Picture =>
	picture(
		"deed of a house",
		100,
		130,
		() =>
			box(0, 0, 100, 130, "#c9333e", 8) +
			box(0, 0, 12, 130, "#9c2430", 5) +
			hang(icon("house", 66), 56, 52) +
			line("M30 98H82M40 112H72", "#ffd84f", 6),
	);
