import { expect, test } from "vitest";
import { portrait } from "../../content/kit/figures";
import { kitchen, livingRoom, park } from "../../content/kit/places";
import { putInFront } from "../../content/kit/places/inFront";
import { barePart } from "../../content/kit/places/walls/wallSpace";
import { drawing, markup } from "../../content/kit/shapes";
import { windowFrame } from "../../content/kit/things";
import { makeLevel } from "../../content/kit/variety";
import { person } from "../../content/scene/people";
import type { Picture, SkeletonData } from "../../engine";

/** What the same picture shows in a level. */
const inLevel = (level: number, make: () => Picture): string => markup(makeLevel(make, () => level));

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

test.each([
	["room", () => livingRoom()],
	["window in a picture", () => drawing("view", 300, 300, () => markup(windowFrame()))],
	["face in a photograph", () => drawing("photograph", 100, 100, () => markup(portrait("man", 100)))],
])("a %s that is drawn later is still that of its own level", (_, make) => {
	const seen = levels.map((level) => inLevel(level, make));
	const early = levels.map((level) => makeLevel(make, () => level));
	const broken = () => {
		throw new Error("no such level");
	};
	expect(() => makeLevel(broken, () => 4002)).toThrow("no such level");
	expect(early.map(markup)).toEqual(seen);
	expect(new Set(seen).size).toBeGreaterThan(2);
	// Outside of any level it is always the same.
	expect(markup(make())).toBe(markup(make()));
});

test("the sun stands where the scene has nothing in front of it", () => {
	const sun = (place: Parameters<typeof markup>[0]) =>
		/cx="(\d+)" cy="(\d+)" r="64"/.exec(markup(place))?.slice(1).map(Number);
	const [x = 0, y = 0] = sun(park({ sunny: true })) ?? [];
	const covered = park({ sunny: true });
	const things = [{ x: x - covered.width / 2, y: covered.height / 2 - y, width: 90, height: 90 }];
	putInFront(covered, { things, lowEdge: -537 });
	const [other = 0] = sun(covered) ?? [];
	expect(Math.abs(other - x)).toBeGreaterThan(90);
});

test("a wall has something of its own where the level leaves it bare, but not where things are searched", () => {
	const wall = { x: 0, y: 340, width: 750, height: 420 };
	const shown = (level: number, things: readonly (typeof wall)[]) =>
		inLevel(level, () => {
			const place = livingRoom({ only: [] });
			putInFront(place, { things });
			return place;
		});
	expect(levels.filter((level) => shown(level, []) === shown(level, [wall]))).toEqual([]);
	const searched = levels.map((level) => level + 1000);
	expect(searched.filter((level) => shown(level, []) !== shown(level, [wall]))).toEqual([]);
});

test("what hangs on a wall keeps off what the level has there", () => {
	const sign = { x: 330, y: 400, width: 200, height: 120 };
	const shelf = { x: 600, y: 620, width: 240, height: 60 };
	const least = { width: 100, height: 120 };
	const bare = barePart(450, [sign, shelf], least);
	if (!bare) throw new Error("no place found");
	for (const { x, y, width, height } of [sign, shelf]) {
		const isBeside = bare.x >= x + width / 2 || bare.x + bare.width <= x - width / 2;
		const isAboveOrBelow = bare.y >= y + height / 2 || bare.y + bare.height <= y - height / 2;
		expect(isBeside || isAboveOrBelow).toBe(true);
	}
	expect(barePart(450, [{ x: 450, y: 500, width: 900, height: 400 }], least)).toBeUndefined();
});

test("a room is brightest at its window", () => {
	for (const x of [-200, 200]) {
		const place = livingRoom({ only: [] });
		putInFront(place, { things: [{ x, y: 340, width: 220, height: 260, window: "bright" }] });
		const [, bright] = /cx="(\d+)" cy="520"/.exec(markup(place)) ?? [];
		expect(Number(bright)).toBe(450 + x);
	}
});

test("who puts on several things while a level is played keeps his face", () => {
	const dressed = levels.map((level) => {
		const somebody = makeLevel(
			() => person("", "man", {}, {}, { bound: { clothes: "robe" }, hot: { top: "pink" } }),
			() => level,
		);
		const [{ settings }] = somebody.components ?? [];
		const { combine, slots } = (settings as { data: SkeletonData }).data;
		const { gaze } = combine?.(["bound", "hot"]) ?? {};
		return gaze === undefined || gaze === slots.find(({ name }) => name === "gaze")?.picture;
	});
	expect(dressed).not.toContain(false);
});
