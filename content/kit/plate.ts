import type { Picture } from "../../engine";
import { at, drawing, like, markup, oval } from "./shapes";

/** Food on a plate. */
export function plate(food: Picture): Picture {
	const width = food.width + 50;
	const { name, height } = food;
	return drawing(
		`plate of ${name}`,
		width,
		height + 16,
		() =>
			oval(width / 2, height - 6, width / 2, 22, "#cfd8e2") +
			oval(width / 2, height - 11, width / 2, 21, "#ffffff") +
			at(25, 0, markup(food)),
	);
}

/** How high a thing looks that lies on a table before somebody who sits at it. */
const FLAT = 0.62;

/** What is drawn from above, as it lies there: a fish, a lobster. */
export const lyingFlat = (what: Picture): Picture =>
	drawing(
		like(what, `${what.name} lying flat`),
		what.width,
		what.height * FLAT,
		() => `<g transform="scale(1 ${FLAT})">${markup(what)}</g>`,
	);
