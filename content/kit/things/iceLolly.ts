import type { Picture } from "../../../engine/assets/picture";
import { grip } from "../handle";
import { at, box, light, type Markup, picture } from "../shapes";

/** How large it is drawn. */
const [WIDTH, HEIGHT] = [130, 260];

/** An ice lolly as a part of another drawing. */
export const lollyOf = (color: string): Markup =>
	box(50, 170, 30, 88, "#e0b27a", 10) +
	box(6, 0, 118, 190, color, 50) +
	box(28, 26, 20, 120, light(color, 0.4), 10);

/** An ice lolly, held by its stick. */
export const iceLolly = (color: string, height = HEIGHT): Picture =>
	picture(
		{ name: `ice lolly ${color} ${height}`, held: grip(0, 0.42) },
		(WIDTH * height) / HEIGHT,
		height,
		() => at(0, 0, lollyOf(color), height / HEIGHT),
	);
