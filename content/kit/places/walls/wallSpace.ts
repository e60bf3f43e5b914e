import type { Rect } from "../../../../engine";
import { shadowsOnWall } from "../../shapes";
import type { Spot } from "../inFront";

// Where the wall of a room is bare: between what is high up on it and the heads of those who stand before it.

/** What every phone shows of it, counted from the middle of a screen, and from the top of a place. */
const SEEN = { aside: 350, top: 326, low: 700 } as const;
/** The wall is divided into squares of this side. */
const SIDE = 20;
/** So much air is left round all that hangs or stands there. */
const AIR = 16;
/** What is larger than this both ways is a part of the room, or covers it. */
const LARGE = 620;

/** Furniture that is lower than people, or lies on the floor. */
const LOW = /^(carpet|mat|sofa|table|desk|bench|benches|plants?|counter|seats|basin|toilet|tables)$/;
/** What hangs so high that only a part of the wall below it is free. */
const HUNG = /^(lamps|lanterns|curtain)$/;

/** All that hangings could use. */
const WHOLE = { x: 450, y: 500, width: 900, height: 400 } as const;

/** So much wider than a window are the curtains before it. */
const CURTAINS = 140;

/** What the furniture of a room takes of its wall: all of it, where that isn't known. */
export const takenBy = (furniture: readonly (readonly [name: string, body: string])[]): Spot[] =>
	furniture.flatMap(([part, body]) => {
		const name = part.replace("windows", "window");
		const boxes = shadowsOnWall(body);
		const isCurtained = name === "window" && furniture.some(([other]) => other === "curtain");
		if (boxes.length)
			return boxes.flatMap((one) => {
				const beside = { ...one, width: one.width + CURTAINS, name: "curtain" };
				const window = name === "window" ? "bright" : undefined;
				return [{ ...one, name, window }, ...(isCurtained ? [beside] : [])];
			});
		return LOW.test(name) || HUNG.test(name) ? [] : { ...WHOLE, name };
	});

/** The largest bare part of the wall round `middle` that is at least so wide and high. */
export function barePart(
	middle: number,
	things: readonly Spot[],
	least: { width: number; height: number },
): Rect | undefined {
	const before = things.filter((one) => !(one.width > LARGE && one.height > LARGE));
	const [left, top] = [middle - SEEN.aside, SEEN.top];
	const isBare = Array.from({ length: Math.floor((SEEN.low - SEEN.top) / SIDE) }, (_, row) =>
		Array.from({ length: Math.floor((SEEN.aside * 2) / SIDE) }, (_, column) => {
			const [x, y] = [left + (column + 0.5) * SIDE, top + (row + 0.5) * SIDE];
			return !before.some(
				(one) => Math.abs(x - one.x) < one.width / 2 + AIR && Math.abs(y - one.y) < one.height / 2 + AIR,
			);
		}),
	);
	const [column, row, wide, high] = largest(isBare, least.width / SIDE, least.height / SIDE) ?? [];
	if (column === undefined || row === undefined || !wide || !high) return;
	return { x: left + column * SIDE, y: top + row * SIDE, width: wide * SIDE, height: high * SIDE };
}

type Part = readonly [column: number, row: number, wide: number, high: number];

/** The largest rectangle of which all is bare. */
function largest(isBare: readonly (readonly boolean[])[], wide: number, high: number): Part | undefined {
	let best: Part | undefined;
	let most = 0;
	isBare.forEach((_, top) => {
		// From `top` down to each row, the columns that are bare all the way.
		let free = isBare[top]?.map(() => true) ?? [];
		for (let row = top; row < isBare.length; row++) {
			free = free.map((one, column) => one && !!isBare[row]?.[column]);
			const height = row - top + 1;
			if (height < high) continue;
			for (let from = 0, column = 0; column <= free.length; column++) {
				if (free[column]) continue;
				const width = column - from;
				if (width >= wide && width * height > most) {
					most = width * height;
					best = [from, top, width, height];
				}
				from = column + 1;
			}
		}
	});
	return best;
}
