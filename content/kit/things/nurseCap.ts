import { box, drawing, shape } from "../shapes";

/** The white cap of a nurse, with its red cross, as a hat. */
export const nurseCap = drawing(
	"nurse cap",
	130,
	66,
	() =>
		shape("M14 60Q2 10 22 8Q65 -4 108 8Q128 10 116 60Q65 44 14 60z", "#ffffff") +
		box(59, 12, 12, 34, "#f0464d", 3) +
		box(48, 23, 34, 12, "#f0464d", 3),
);
