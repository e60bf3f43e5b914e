import { line, picture, shape } from "../shapes";

/** Nothing but water: no ice, no milk. */
export const glassOfWater = picture(
	"glass of water",
	92,
	92,
	() =>
		shape("M16 6H76L68 88H24z", "#cfeeff") +
		shape("M19 34H73L67 82H25z", "#5bb4ec") +
		line("M62 16L57 76", "#ffffff", 6),
);
