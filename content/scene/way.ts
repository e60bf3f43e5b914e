import { box, dark, picture } from "../kit/shapes";
import { slotAt } from "./itemScene";
import { group, type Thing, thing } from "./thing";

/** How a way looks. */
interface WayOptions {
	/** The side of a piece. */
	readonly size?: number;
	/** What holds the pieces together: rails on both sides, a cord from piece to piece, or their own knots. */
	readonly by?: "rails" | "cord" | "knots";
}

const [RAIL, CORD] = ["#b9793f", "#dcb27a"];

/**
 * Where the pieces of a way will lie, each a step from the one before: a ladder, a bridge, a rope. A piece comes with its
 * bit of what holds them together.
 */
export function way(
	pieces: number,
	[x, y]: readonly [number, number],
	[stepX, stepY]: readonly [number, number],
	{ size = 64, by = "rails" }: WayOptions = {},
): Thing {
	const length = Math.hypot(stepX, stepY);
	const turn = (-Math.atan2(stepX, stepY) * 180) / Math.PI;
	const rails = picture(`rails ${size} ${length}`, size + 24, length + 8, () =>
		[0, size + 14].map((left) => box(left, 0, 10, length + 8, left ? dark(RAIL, 0.15) : RAIL, 5)).join(""),
	);
	const cord = picture(`cord ${length - size}`, 12, length - size + 24, () =>
		box(0, 0, 12, length - size + 24, CORD, 6),
	);
	return group(
		"way",
		Array.from({ length: pieces }, (_, i) => {
			const slot = slotAt(x + i * stepX, y + i * stepY, size);
			if (by === "rails") slot.holding(thing("", rails).turned(turn));
			if (by === "cord")
				slot.holding(
					thing("", cord)
						.at(-stepX / 2, -stepY / 2)
						.turned(turn),
				);
			return slot;
		}),
	);
}
