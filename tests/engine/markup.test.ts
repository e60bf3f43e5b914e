/*
 * Checks how picture markup is measured and recoloured: the bounds of path outlines, the box that
 * a whole picture covers, whether a point lies on something solid, and the shift of colours. The
 * box and the point test work in coordinates that start at the middle of the picture with y
 * pointing up, so the expected numbers have to be converted from the markup, where y points down.
 */
import { expect, test } from "vitest";
import { channels } from "../../content/kit/shapes";
import { boundsOf } from "../../engine/markup/bounds";
import { inkOf } from "../../engine/markup/ink";
import { read } from "../../engine/markup/read";
import { isInkAt } from "../../engine/markup/solid";
import { vivid } from "../../engine/web/markup/vivid";

// Sides are left, top, right, bottom, with y pointing down. Both handles of the cubic lie at 20,
// so it peaks at three quarters of that, 15. After a z the pen is back at 10 10, so l-5 0 ends at
// 5.
test.each([
	["lines, the second pair of a move too", "M10 10 20 5h5V-5z", [10, -5, 25, 10]],
	["what begins again where it was closed", "m10 10h10v10zl-5 0", [5, 10, 20, 20]],
	["a curve between its handles", "M0 0C0 20 10 20 10 0", [0, 0, 10, 15]],
	["a smooth one, which swings out to the other side", "M0 0Q5 10 10 0T20 0", [0, -5, 20, 5]],
	["half a circle, its flags without gaps", "M0 0a5 5 0 0110 0", [0, -5, 10, 0]],
	["the long way round", "M0 0A5 5 0 1 0 5-5", [0, -5, 10, 5]],
	["an ellipse that grows to reach its end", "M0 0a1 2 0 0 0 10 0", [0, 0, 10, 10]],
])("the bounds of an outline hold %s", (_, d, sides) => {
	const { left, top, right, bottom } = boundsOf(d);
	for (const [i, side] of [left, top, right, bottom].entries()) expect(side).toBeCloseTo(sides[i], 0);
});

test.each([
	[
		"moved, turned and with its edge",
		'<g transform="translate(60 20) rotate(90)"><rect width="10" height="20" stroke="#000000" stroke-width="4"/></g>',
	],
	[
		"named elsewhere, in a window",
		'<defs><rect id="a" width="4" height="2"/></defs><svg x="40" y="20" width="20" height="10" viewBox="1 1 4 2"><use href="#a" x="1" y="1"/></svg>',
	],
])("what a picture shows is found where it is %s", (_, svg) => {
	const { x, y, width, height } = inkOf({ name: "", width: 100, height: 60, svg });
	// Back to markup coordinates. The rect with its edge spans -2 to 12 by -2 to 22; the quarter
	// turn and the shift by 60 20 make that 38 to 62 by 18 to 32.
	const [left, top] = [x + 50, 30 - y - height];
	expect([left, top, left + width, top + height].map(Math.round)).toEqual(
		svg.includes("use") ? [40, 20, 60, 30] : [38, 18, 62, 32],
	);
});

// The first point must be felt, the second not. The disc's 17, 17 lies within its box, but about
// 24 from the middle, beyond the radius of 20.
test.each([
	["a disc, but not its corners", '<circle cx="50" cy="30" r="20"/>', [0, 0], [17, 17]],
	[
		"a ring, but not its hole",
		'<circle cx="50" cy="30" r="20" fill="none" stroke="#000" stroke-width="6"/>',
		[0, 22],
		[0, 0],
	],
	[
		"the rim of a plate, but not what is cut out of it",
		'<path fill-rule="evenodd" d="M30 10h40v40h-40zM40 20h20v20h-20z"/>',
		[15, 0],
		[0, 0],
	],
	["what goes round the same way twice", '<path d="M30 10h40v40h-40zM40 20h20v20h-20z"/>', [0, 0], [25, 0]],
	[
		"the firm part, but not the faint one",
		'<g opacity=".3"><path d="M0 0h50v60H0z"/></g><path d="M50 0h50v60H50z"/>',
		[20, 0],
		[-20, 0],
	],
	[
		"a bow that is turned",
		'<g transform="translate(50 30) rotate(90)"><path d="M0 0Q20 20 40 0z"/></g>',
		[-5, -20],
		[5, -20],
	],
] as const)("a finger feels %s", (_, svg, [x, y], [right, up]) => {
	const picture = { name: "", width: 100, height: 60, svg };
	expect([isInkAt(picture, { x, y }), isInkAt(picture, { x: right, y: up })]).toEqual([true, false]);
});

test.each(["<g><path/></svg>", "<g><path/>", "<g><path"])("broken markup is no picture: %s", (markup) => {
	expect(() => read(markup)).toThrow();
});

test("colours are shown fuller, but not white, grey and black, nor names that look like one", () => {
	const plain = '<use href="#abc"/><path fill="#ffffff" stroke="url(#fff)"/><path fill="#000000"/>';
	expect(vivid(plain)).toBe(plain);
	// The slice drops the six characters before the colour and the closing quote.
	const [red, green, blue] = channels(vivid('fill="#c08060"').slice(6, -1));
	expect(red - blue).toBeGreaterThan(0xc0 - 0x60);
	expect(green).toBeGreaterThan(blue);
	expect(green).toBeLessThan(red);
	expect(vivid('fill="#c86"')).toBe(vivid('fill="#cc8866"'));
});
