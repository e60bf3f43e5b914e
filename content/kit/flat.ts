import type { Picture } from "../../engine";
import { drawing, like, markup } from "./shapes";

/** What is drawn from above as it lies on the ground before us: lower, and as wide as before. */
export const flat = (thing: Picture, turn = 0): Picture => {
	const { name, width } = thing;
	const height = thing.height * 0.52;
	return drawing(
		like(thing, `${name} flat on the ground ${turn}`),
		width,
		height,
		() =>
			`<g transform="translate(${width / 2} ${height / 2}) scale(1 0.52) rotate(${turn}) translate(${-width / 2} ${-thing.height / 2})">${markup(thing)}</g>`,
	);
};
