import type { Picture } from "../../../engine";
import { icon } from "../icons";
import { at, box, disc, line, markup, oval, picture, shape } from "../shapes";

/** Coffee to carry away. */
export const paperCup = (): Picture =>
	picture("paper cup", 70, 104, () =>
		[
			shape("M8 22H62L55 102H15z", "#fffaf2"),
			shape("M10 42H60L57 78H13z", "#a8683c"),
			oval(35, 60, 9, 13, "#fff0dc"),
			line("M37 49Q31 60 35 71", "#a8683c", 3),
			box(3, 12, 64, 14, "#4a3a34", 6),
			box(12, 2, 46, 12, "#5d4a42", 5),
		].join(""),
	);

/** A black plate of glass with a ring that glows. */
export const inductionCooker = (): Picture =>
	picture("induction cooker", 130, 70, () =>
		[
			shape("M18 4H112L128 54H2z", "#232a36"),
			oval(65, 26, 36, 14, "#ff5a3c"),
			oval(65, 26, 30, 11, "#232a36"),
			oval(65, 26, 19, 7, "#ff8a5c"),
			oval(65, 26, 14, 5, "#232a36"),
			box(2, 54, 126, 13, "#4b5563", 4),
			[46, 65, 84].map((x) => disc(x, 60, 3.5, "#53e0c0")).join(""),
		].join(""),
	);

/** A meal that cooks itself in its box. */
export const selfHeatingPot = (): Picture =>
	picture("self-heating pot", 110, 106, () =>
		[
			line("M36 26Q28 16 36 4M56 26Q48 16 56 4M76 26Q68 16 76 4", "#ffffff", 5),
			shape("M8 46H102L92 104H18z", "#e23b3b"),
			box(2, 32, 106, 18, "#2b2b33", 7),
			disc(55, 76, 19, "#ffd23e"),
			at(39, 60, markup(icon("hot-pepper", 32))),
		].join(""),
	);

/** The box on the back of whoever brings a meal. */
export const deliveryBox = (): Picture =>
	picture("delivery box", 100, 100, () =>
		[
			box(4, 16, 92, 82, "#ffc529", 9),
			box(4, 16, 92, 18, "#2b2b33", 7),
			line("M34 16Q50 -4 66 16", "#2b2b33", 7),
			at(27, 42, markup(icon("steaming-bowl", 46))),
		].join(""),
	);
