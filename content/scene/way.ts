import { box, dark, picture } from "../kit/shapes";
import { slotAt } from "./itemScene";
import { group, type Thing, thing } from "./thing";

/** How a way looks. */
interface WayOptions {
	/** The side of a piece. */
	readonly size?: number;
	/** Of the rails that hold the pieces together; null leaves them out. */
	readonly color?: string | null;
}

/**
 * Where the pieces of a way will lie, each a step from the one before: a ladder, a bridge, a rope. A piece comes with its
 * bit of the rails on both sides.
 */
export function way(
	pieces: number,
	[x, y]: readonly [number, number],
	[stepX, stepY]: readonly [number, number],
	{ size = 64, color = "#b9793f" }: WayOptions = {},
): Thing {
	const [width, length] = [size + 24, Math.hypot(stepX, stepY) + 8];
	const rails = color
		? picture(`rails ${width} ${length} ${color}`, width, length, () =>
				[0, width - 10].map((left) => box(left, 0, 10, length, left ? dark(color, 0.15) : color, 5)).join(""),
			)
		: null;
	const turn = (-Math.atan2(stepX, stepY) * 180) / Math.PI;
	return group(
		"way",
		Array.from({ length: pieces }, (_, i) => {
			const slot = slotAt(x + i * stepX, y + i * stepY, size);
			return rails ? slot.holding(thing("", rails).turned(turn)) : slot;
		}),
	);
}
