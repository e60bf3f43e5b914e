import { box, dark, drawing, light, oval, shape } from "../kit/shapes";
import { slotAt } from "./itemScene";
import { group, type Thing, thing } from "./thing";

/** How a way looks. */
interface WayOptions {
	/** The side of a piece. */
	readonly size?: number;
	/** What holds the pieces together: rails on both sides, a cord from piece to piece, or a knot between two. */
	readonly by?: "rails" | "cord" | "knots";
	/** How far the pieces hang to the left and the right in turn, where they would hide each other. */
	readonly aside?: number;
}

const [RAIL, CORD] = ["#b9793f", "#dcb27a"];
const turnOf = (stepX: number, stepY: number) => (-Math.atan2(stepX, stepY) * 180) / Math.PI;

/** What is left of a rung that has snapped: two stumps, now one and now the other longer. */
const snapped = (wide: number, y: number, i: number) => {
	const [left, right] = i % 2 ? [30, 16] : [16, 30];
	return (
		shape(`M8 ${y}H${left}l4 5l-6 5H8z`, light(RAIL, 0.16)) +
		shape(`M${wide - 8} ${y}H${wide - right}l-4 5l6 5H${wide - 8}z`, light(RAIL, 0.06))
	);
};

/** A ladder whose rungs have snapped: the same places as the `way` that fills it, behind which it stands from the start: "rails". */
export function bareRails(
	pieces: number,
	[x, y]: readonly [number, number],
	[stepX, stepY]: readonly [number, number],
	size = 64,
): Thing {
	const step = Math.hypot(stepX, stepY);
	const length = step * pieces + 30;
	const wide = size + 24;
	const look = drawing(
		`bare rails ${size} ${length}`,
		wide,
		length,
		() =>
			Array.from({ length: pieces }, (_, i) => snapped(wide, 24 + i * step, i)).join("") +
			[0, size + 14].map((left) => box(left, 0, 10, length, left ? dark(RAIL, 0.15) : RAIL, 5)).join(""),
	);
	const middle = (pieces - 1) / 2;
	return thing("rails", look)
		.at(x + middle * stepX, y + middle * stepY)
		.turned(turnOf(stepX, stepY));
}

/** So near to a way a piece is meant for it. */
const BESIDE = 30;

/**
 * Where the pieces of a way will lie, each a step from the one before: a ladder, a bridge, a rope. A piece comes with its
 * bit of what holds them together.
 */
export function way(
	pieces: number,
	[x, y]: readonly [number, number],
	[stepX, stepY]: readonly [number, number],
	{ size = 64, by = "rails", aside = 0 }: WayOptions = {},
): Thing {
	const length = Math.hypot(stepX, stepY);
	const turn = turnOf(stepX, stepY);
	const rails = drawing(
		`rails ${size} ${length}`,
		size + 24,
		length + 8,
		() =>
			// What lies on the ladder lies on a rung.
			box(6, length * 0.7, size + 12, 9, dark(RAIL, 0.24), 4) +
			box(6, length * 0.7, size + 12, 3, light(RAIL, 0.2), 2) +
			[0, size + 14].map((left) => box(left, 0, 10, length + 8, left ? dark(RAIL, 0.15) : RAIL, 5)).join(""),
	);
	// Between two pieces, or past those that hang aside.
	const between = by === "knots" ? length + 6 : length - size + 24;
	const cord = drawing({ name: `cord ${between}`, flies: true }, 12, between, () =>
		box(0, 0, 12, between, CORD, 6),
	);
	const [wide, high] = [size * 0.3, size * 0.2];
	const knot = drawing(`knot of ${size}`, wide, high, () =>
		oval(wide / 2, high / 2, wide / 2, high / 2, dark(CORD, 0.12)),
	);
	const [across, up] = [stepX, stepY].map((one) => (one * (pieces - 1)) / 2);
	const [width, height] = [across, up].map((half) => 2 * Math.abs(half) + size + 2 * BESIDE);
	const all = group(
		"way",
		Array.from({ length: pieces }, (_, i) => {
			const lean = i % 2 ? aside : -aside;
			const slot = slotAt(x + i * stepX + lean, y + i * stepY, size);
			if (by === "rails") slot.holding(thing("", rails).turned(turn));
			if (by === "knots" && aside) slot.holding(thing("", cord).at(-lean, 0).turned(turn));
			if (by === "knots") slot.holding(thing("", knot).at(-stepX / 2 - lean, -stepY / 2));
			if (by === "cord")
				slot.holding(
					thing("", cord)
						.at(-stepX / 2, -stepY / 2)
						.turned(turn),
				);
			return slot;
		}),
	);
	// All of it takes what becomes a piece, also where none lies yet.
	return all.size(width, height).anchor(0.5 - (x + across) / width, 0.5 - (y + up) / height);
}
