import { grip } from "../handle";
import { box, picture, shape } from "../shapes";

/** A board on two legs. */
export const smallStool = picture(
	{ name: "small stool", held: grip() },
	120,
	100,
	() =>
		shape("M22 20H36L28 100H12zM84 20H98L108 100H92z", "#a5683c") +
		box(18, 60, 84, 10, "#8b5a34", 4) +
		box(4, 4, 112, 24, "#d99a5b", 9),
);
