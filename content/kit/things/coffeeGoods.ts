/*
 * Two ready pictures, made once when the module loads and each 92 by 92, built from flat shapes
 * where later ones cover earlier ones.
 */
import { icon } from "../icons";
import { box, dots, hang, line, picture, shape } from "../shapes";

// What goes into coffee.

/** A carton of what is pressed out of coconuts. */
export const coconutMilk = picture(
	"carton of coconut milk",
	92,
	92,
	() =>
		line("M58 24L66 2L82 5", "#f0464d", 6) +
		shape("M22 12H64L74 26H12z", "#2f78b5") +
		box(12, 24, 62, 66, "#ffffff", 4) +
		box(12, 24, 62, 14, "#4a9ad6") +
		box(12, 78, 62, 12, "#4a9ad6", 4) +
		box(62, 24, 12, 66, "#2f78b533", 4) +
		hang(icon("coconut", 46), 42, 59),
);

/** In lumps, warmer in colour than ice. */
export const sugar = picture("lumps of sugar", 92, 92, () => {
	// The dark hexagon is 44 wide and 46 high; three lighter faces, set in by 3, leave it showing
	// as edges.
	const lump = (x: number, y: number) =>
		shape(
			`M${x} ${y + 11}L${x + 22} ${y}L${x + 44} ${y + 11}V${y + 34}L${x + 22} ${y + 46}L${x} ${y + 34}z`,
			"#c59a72",
		) +
		shape(`M${x + 3} ${y + 12}L${x + 22} ${y + 3}L${x + 41} ${y + 12}L${x + 22} ${y + 21}z`, "#ffffff") +
		shape(`M${x + 3} ${y + 15}L${x + 21} ${y + 24}V${y + 42}L${x + 3} ${y + 33}z`, "#fff1e0") +
		shape(`M${x + 41} ${y + 15}L${x + 23} ${y + 24}V${y + 42}L${x + 41} ${y + 33}z`, "#ecd3ba") +
		dots("#e6cdb4", 2, [
			[x + 14, y + 12],
			[x + 24, y + 9],
			[x + 29, y + 14],
			[x + 9, y + 26],
			[x + 15, y + 34],
		]);
	// One on top and two below: the lowest reach 88 and the right one 91, just inside the 92.
	return lump(24, 2) + lump(1, 42) + lump(47, 42);
});
