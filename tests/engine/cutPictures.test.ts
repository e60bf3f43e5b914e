import { Rectangle, Texture, TextureSource } from "pixi.js";
import { expect, test, vi } from "vitest";
import { partIn, partOf } from "../../engine/web/textures";
import { columnsWithin, rowsWithin } from "../../engine/web/views/within";

// The renderer's library asks for the browser's name when it is loaded.
vi.hoisted(() => vi.stubGlobal("navigator", { userAgent: "" }));

/** A picture of 100 × 50, of which only the part from 20, 10 to 60, 40 is kept, with two pixels to one. */
const whole = partOf(
	new TextureSource({ width: 500, height: 500 }),
	new Rectangle(300, 200, 80, 60),
	100,
	50,
	new Rectangle(20, 10, 40, 30),
);

test.each([
	["its left half", [0, 0, 50, 50], [300, 200, 60, 60], [20, 10, 30, 30]],
	["its right half", [50, 0, 50, 50], [360, 200, 20, 60], [0, 10, 10, 30]],
	["the middle of it", [30, 20, 10, 10], [320, 220, 20, 20], [0, 0, 10, 10]],
])("of a picture that was cut to what it shows, %s is where it was", (_, part, frame, trim) => {
	const [x, y, width, height] = part;
	const found = partIn(whole, x, y, width, height);
	const of = ({ x, y, width, height }: Rectangle) => [x, y, width, height];
	expect([found.orig.width, found.orig.height]).toEqual([width, height]);
	expect([of(found.frame), found.trim && of(found.trim)]).toEqual([frame, trim]);
});

test("an empty part of a picture shows nothing", () => {
	expect(partIn(whole, 70, 0, 30, 50)).toBe(Texture.EMPTY);
});

test("a bent picture keeps its shape, and shows none of its neighbours, when it was cut", () => {
	const row = (down: number, x: number) => [{ x, y: -down }, { x: x + 1, y: -down }, down] as const;
	const rows = [row(0, 0), row(0.2, 0), row(0.5, 3), row(1, 3)];
	expect(rowsWithin(rows, { from: 0.3, to: 0.9 })).toEqual(
		[row(0.3, 1), row(0.3, 1), row(0.5, 3), row(0.9, 3)].map(([left, right, down]) => [
			{ x: expect.closeTo(left.x), y: expect.closeTo(left.y) },
			{ x: expect.closeTo(right.x), y: expect.closeTo(right.y) },
			expect.closeTo(down),
		]),
	);
	const columns = [
		[0, 0],
		[0.5, 0.7],
		[1, 1],
	] as const;
	expect(columnsWithin(columns, { from: 0.25, to: 1.0000001 })[0]).toEqual([0.25, 0.35]);
	expect(columnsWithin(columns, { from: 0.25, to: 1.0000001 })[2]).toEqual([1, 1]);
});
