import type { Picture } from "../../engine";
import { disc, line, markup, picture, randomFrom, times } from "./shapes";

/** Places all over a picture, the same on every run. */
function spread(
	{ width, height }: Picture,
	count: number,
	draw: (x: number, y: number, i: number) => string,
): string {
	const random = randomFrom(count);
	return times(count, (i) => draw(width * (0.14 + 0.72 * random()), height * (0.42 + 0.42 * random()), i));
}

/** The same thing with old grease on it, which drips. */
export const greasy = (source: Picture): Picture =>
	picture(
		`greasy ${source.name}`,
		source.width,
		source.height,
		() =>
			markup(source) +
			spread(
				source,
				7,
				(x, y, i) =>
					disc(x, y, 15 + (i % 3) * 5, "#a8801f") + line(`M${x} ${y}v${22 + (i % 2) * 14}`, "#a8801f", 9),
			),
	);

/** The same thing under foam. */
export const lathered = (source: Picture): Picture =>
	picture(
		`lathered ${source.name}`,
		source.width,
		source.height,
		() =>
			markup(source) +
			spread(
				source,
				18,
				(x, y, i) =>
					disc(x, y, 17 + (i % 3) * 6, "#d6eefb") + disc(x - 2, y - 3, 13 + (i % 3) * 6, "#ffffff"),
			),
	);
