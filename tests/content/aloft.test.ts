import { expect, test } from "vitest";
import { aloftOf } from "../../content/kit/places/aloft/aloft";
import { PIECES, type PieceName } from "../../content/kit/places/aloft/pieces";
import type { Spot } from "../../content/kit/places/inFront";
import type { Site } from "../../content/kit/places/place";

const names = Object.keys(PIECES) as PieceName[];

/** A room in which a level has these things. */
const roomWith = (variety: number, ...inFront: Spot[]) =>
	({ variety, width: 900, hiddenAbove: 0, inFront }) as unknown as Site;

test("what hangs from a ceiling keeps off the things of a level, and grows smaller or goes for them", () => {
	const sizes = new Set<number>();
	for (const name of names)
		for (const x of [150, 450, 750]) {
			const sign: Spot = { x, y: 310, width: 200, height: 100 };
			const aloft = aloftOf(roomWith(x, sign), [name]);
			for (const one of aloft && "hung" in aloft ? aloft.hung : []) {
				const { wide, foot } = PIECES[one.piece];
				// The sign reaches 100 to either side and up to 310 - 50 = 260, so 99 and 261 each
				// allow one unit of overlap.
				const isBeside = Math.abs(one.x - x) >= wide * one.size + 99;
				expect(isBeside || one.y + foot * one.size <= 261).toBe(true);
				sizes.add(one.size);
			}
		}
	// More than one size shows that pieces really shrink.
	expect(sizes.size).toBeGreaterThan(1);
	const wall: Spot = { x: 450, y: 200, width: 690, height: 300 };
	expect(aloftOf(roomWith(1, wall), names)).toBeUndefined();
});

test("nothing hangs there that the level has itself", () => {
	// Lying at y 900, far below the ceiling, it can rule the piece out by its name alone.
	const kite: Spot = { x: 450, y: 900, width: 90, height: 90, name: "kite" };
	expect(aloftOf(roomWith(1), ["kite"])).toBeDefined();
	expect(aloftOf(roomWith(1, kite), ["kite"])).toBeUndefined();
});
