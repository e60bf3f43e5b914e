import type { Picture } from "../../engine";
import { at, drawing, markup, oval } from "./shapes";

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
