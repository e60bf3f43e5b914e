import { fading } from "../kit/gradients";
import { box, drawing } from "../kit/shapes";
import { type Thing, thing } from "./thing";

const INK = "#2a1c5a";
/** Who stands behind it is seen through it, and touched. */
const THIN = 0.12 * 255;

/** Lies over those at the back, between two heights: the light is on whoever stands before them. */
export function dimmed(from: number, to: number, width = 900): Thing {
	const height = to - from;
	const shade = drawing(`shade over the back ${width} ${height}`, width, height, () =>
		fading(
			[
				[0, INK, 0],
				[0.25, INK, 1],
				[0.8, INK, 1],
				[1, INK, 0],
			],
			(fill) => box(0, 0, width, height, fill),
		),
	);
	return thing("", shade)
		.at(0, (from + to) / 2)
		.faded(THIN);
}
