import { expect, test } from "vitest";
import { PLACES, PLACES_AT_EDGE, presses, standAt, strays } from "../../game/scripts/toolkit/bubblePlaces";

const screen = { x: -367, y: -530, width: 734, height: 1075 };
const bubble = { width: 280, height: 100 };
/** Somebody whose face is as wide as it is high. */
const speakerAt = (x: number) => ({
	top: { x, y: 100 },
	face: { x: x - 50, y: -20, width: 100, height: 100 },
	head: { x: x - 70, y: -20, width: 140, height: 120 },
});

test.each([
	["left", -250, false],
	["left", 100, true],
	["right", 250, false],
	["right", -100, true],
] as const)("a bubble on the %s of somebody at %i has room there: %s", (side, x, hasRoom) => {
	const place = PLACES.find((one) => one.side === side)!;
	const speaker = speakerAt(x);
	const strayed = strays(standAt(place, speaker, bubble, screen), speaker);
	if (hasRoom) expect(strayed).toBe(0);
	else expect(strayed).toBeGreaterThan(1);
});

test("beside and over somebody's head there is air; under the upper edge of the screen a bubble would lie on it", () => {
	const pressed = (side: (typeof PLACES)[number]["side"], y = 0) => {
		const { top, face, head } = speakerAt(0);
		const higher = { ...head, y: head.y + y };
		const speaker = { top: { ...top, y: top.y + y }, face: { ...face, y: face.y + y }, head: higher };
		const place = PLACES.find((one) => one.side === side)!;
		return presses(standAt(place, speaker, bubble, screen), bubble, speaker);
	};
	expect([pressed("over"), pressed("left"), pressed("right"), pressed("under")]).toEqual([0, 0, 0, 0]);
	expect(pressed("over", 430)).toBeGreaterThan(0.5);
});

test("words from beyond the edge have room beside the arrow that leads there, and a short tail", () => {
	const arrow = 52;
	for (const side of ["left", "right"] as const) {
		const beyond = speakerAt(side === "left" ? 900 : -900);
		const tips = PLACES_AT_EDGE.filter((one) => one.side === side).map((place) => {
			const { x, tail } = standAt(place, beyond, bubble, screen);
			return Math.abs(screen.x) - Math.abs(x + tail.x) - tail.length;
		});
		expect(Math.max(...tips)).toBeGreaterThan(arrow);
	}
});
