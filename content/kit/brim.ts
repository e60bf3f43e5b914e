import type { Picture } from "../../engine";
import { at, cutTo, markup, picture, shape } from "./shapes";

/** The openings of icons that hold something, counted in their 32 units: how far down, and half their width and depth. */
const OPENINGS = {
	bucket: [8.5, 12.2, 3.5],
	"empty-nest": [9.4, 8.8, 3.5],
	basket: [14.2, 11.6, 1.8],
	washbowl: [2.5, 14.4, 1.8],
} as const;

/**
 * The front of a vessel, full of something of that colour. It lies over what looks out of it, which lies over the whole vessel:
 * so nothing hangs behind it.
 */
export const brim = (vessel: Picture, full: string): Picture => {
	const { name, width, height } = vessel;
	const opening = OPENINGS[name as keyof typeof OPENINGS];
	if (!opening) throw new Error(`nobody knows where ${name} is open`);
	const [y, across, deep] = opening.map((part) => (part * width) / 32);
	const [left, right] = [width / 2 - across, width / 2 + across];
	return picture(
		`front of ${name}`,
		width,
		height,
		() =>
			cutTo(0, y, width, height - y, at(0, -y, markup(vessel))) +
			// Its surface isn't quite level.
			shape(
				`M${left} ${y}q${across / 2} ${-deep / 3} ${across} 0T${right} ${y}A${across} ${deep} 0 0 1 ${left} ${y}z`,
				full,
			),
	);
};
