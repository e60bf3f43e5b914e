import type { Picture } from "../../../engine";
import { box, disc, drawing, line } from "../shapes";

/** A wad of hundreds. Its sign stands on the left, so that it is seen in a row, too. */
export const banknotes = (): Picture =>
	drawing(
		"banknotes",
		116,
		84,
		() =>
			box(6, 10, 110, 74, "#a82438", 7) +
			box(0, 0, 110, 74, "#d93a4e", 7) +
			box(6, 6, 98, 62, "#f4808d", 4) +
			disc(29, 37, 20, "#fff1e6") +
			line("M20 23L29 36L38 23M29 36V52M20 38H38M20 45H38", "#d93a4e", 4.5) +
			box(62, 0, 20, 74, "#ffe3a8"),
	);
