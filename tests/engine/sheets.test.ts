/*
 * Checks how pictures are packed onto sheets: each piece gets one spot, no spot comes too near
 * another or sticks out of its sheet, and little room is wasted.
 */
import { expect, test } from "vitest";
import { layOut } from "../../engine/web/layOut";
import { chance } from "../support/chance";

test.each([
	["many of all sizes", 400, 300],
	["small ones", 60, 40],
	["a single one", 1, 500],
	["long ones", 30, 1000],
])("pictures on a sheet touch no other one, and little of it stays empty: %s", (_, count, most) => {
	const random = chance(3);
	const pieces = Array.from({ length: count }, () => ({
		width: 1 + most * random(),
		height: 1 + most * random(),
		scale: 1,
	}));
	const sheets = layOut(pieces);
	expect(sheets.flatMap(({ places }) => places)).toHaveLength(count);
	let [filled, whole] = [0, 0];
	for (const { width, height, places } of sheets) {
		whole += width * height;
		for (const [i, { piece, spot }] of places.entries()) {
			// Counts the gap of 2 as used: a spot of 8 by 8 fills 100.
			filled += (spot.width + 2) * (spot.height + 2);
			// Spots are whole pixels, rounded up, so a width of 7.3 takes 8.
			expect([spot.width, spot.height]).toEqual([Math.ceil(piece.width), Math.ceil(piece.height)]);
			expect(spot.x + spot.width <= width && spot.y + spot.height <= height).toBe(true);
			// Two spots are near unless at least 2 pixels separate them on one of the axes. Beside
			// a spot at 0 that is 10 wide, the next may start at 12.
			const isNear = ({ spot: other }: (typeof places)[0]) =>
				other.x < spot.x + spot.width + 2 &&
				spot.x < other.x + other.width + 2 &&
				other.y < spot.y + spot.height + 2 &&
				spot.y < other.y + other.height + 2;
			expect(places.slice(i + 1).some(isNear)).toBe(false);
		}
		expect(Math.max(width, height)).toBeLessThanOrEqual(2048);
	}
	expect(filled / whole).toBeGreaterThan(0.8);
});
