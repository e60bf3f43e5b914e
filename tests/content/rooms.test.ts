import { expect, test } from "vitest";
import { kitchen, livingRoom } from "../../content/kit/places";
import { markup } from "../../content/kit/shapes";
import { windowFrame } from "../../content/kit/things";
import { moveIn } from "../../content/kit/variety";

/** What the same scene shows in a level. */
function inLevel(level: number, make: () => Parameters<typeof markup>[0]): string {
	const made = make();
	moveIn(level);
	return markup(made);
}

const levels = Array.from({ length: 20 }, (_, i) => 4001 + i);

test.each([
	["living room", () => livingRoom({ only: [] }), 19],
	["kitchen", () => kitchen(), 18],
	["window", () => windowFrame(), 3],
])("a %s differs from level to level, and stays the same in each", (_, make, atLeast) => {
	const seen = levels.map((level) => inLevel(level, make));
	expect(new Set(seen).size).toBeGreaterThanOrEqual(atLeast);
	expect(levels.map((level) => inLevel(level, make))).toEqual(seen);
});

test("a room that is drawn only after other levels were opened is still that of its own level", () => {
	const early = livingRoom();
	moveIn(4001);
	inLevel(4002, livingRoom);
	expect(markup(early)).toBe(inLevel(4001, livingRoom));
});
