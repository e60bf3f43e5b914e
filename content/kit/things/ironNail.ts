import { grip } from "../handle";
import { box, picture, shape } from "../shapes";

/** Long and pointed. */
export const ironNail = picture(
	{ name: "nail", held: grip(0, 0.2) },
	44,
	130,
	() =>
		shape("M15 12H29V104L22 128L15 104z", "#8d97a6") +
		box(18, 14, 4, 88, "#dfe6ee", 2) +
		box(2, 2, 40, 13, "#5b6b82", 5),
);
