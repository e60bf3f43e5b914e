import type { Picture } from "../../../engine";
import { lit } from "../gradients";
import { at, box, dark, disc, drawing, faint, light, like, line, markup, shape, times } from "../shapes";
import { windowFrame } from "./openings";

/** A window with two panes of frosted glass: whoever slides the left one aside sees what is `beyond`. */
export function slidingWindow(open: boolean, beyond = windowFrame(), glass = "#bfe0ea"): Picture {
	const { width, height } = beyond;
	const [wide, high] = [width / 2 + 4, height - 32];
	/** Flowers are etched into it. */
	const flower = (x: number, y: number) =>
		at(x, y, times(5, (i) => at(0, 0, disc(0, -9, 7, "#ffffff"), 1, i * 72)) + disc(0, 0, 5, glass));
	const pane = (x: number, knobAt: number) =>
		at(
			x,
			10,
			// What is large outside can be guessed.
			faint(
				0.84,
				lit(glass, (fill) => box(0, 0, wide, high, fill, 5)),
			) +
				faint(
					0.6,
					shape(`M14 ${high * 0.62}L${wide * 0.62} 12H${wide * 0.86}L14 ${high * 0.9}z`, light(glass, 0.5)) +
						flower(wide * 0.3, high * 0.26) +
						flower(wide * 0.66, high * 0.52) +
						flower(wide * 0.34, high * 0.78),
				) +
				line(`M5 5H${wide - 5}V${high - 5}H5z`, "#d9a05c", 11) +
				line(`M3 2H${wide - 3}`, "#f0c184", 4) +
				box(knobAt, high / 2 - 20, 8, 40, dark("#d9a05c", 0.45), 4),
		);
	return drawing(
		like(beyond, `${open ? "open" : "shut"} sliding window before ${beyond.name}`),
		width,
		height,
		() => markup(beyond) + pane(width / 2 - 8, wide - 10) + pane(open ? width / 2 - 22 : 4, 2),
	);
}
