import { box, disc, drawing } from "../shapes";

/** A cook's hat. */
export const toque = drawing(
	"toque",
	170,
	130,
	() =>
		[42, 85, 128].map((x) => disc(x, 44, 40, "#ffffff")).join("") +
		box(28, 50, 114, 76, "#ffffff", 8) +
		box(28, 98, 114, 28, "#e3e8ef", 6),
);
