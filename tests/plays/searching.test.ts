import { afterEach, expect, test, vi } from "vitest";
import { engine, holds, Label, type Node, type Point, Sprite, touches } from "../../engine";
import { GameApp } from "../../game/scripts";
import type { FindSpotFrame } from "../../game/scripts/frames/find/FindSpotFrame";
import type { GalleryFrame } from "../../game/scripts/frames/find/GalleryFrame";
import { freeScreen } from "../../game/scripts/toolkit/freeScreen";
import { levelOf, Play } from "../support/play";
import { drag, pointOf, tap } from "../support/touch";

let play: Play;

afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

/** Spreads two fingers over the middle of the screen, or brings them together. A small tremble at first counts for nothing. */
function pinch(from: number, to: number): void {
	const place = (apart: number) => ({ x: 375, y: 667 + apart });
	touches.down(0, place(0));
	touches.down(1, place(from - 40));
	for (const share of [0, 0.5, 1]) {
		touches.move(1, place(from + (to - from) * share));
		engine.step(1 / 60);
	}
	touches.up(1, place(to));
	touches.up(0, place(0));
	engine.step(1 / 60);
}

/** What the level ticks off from now on. */
function tickedOff(): () => unknown[] {
	const told = vi.spyOn(GameApp.eventManager, "emit");
	return () => told.mock.calls.filter(([name]) => name === "updateTipsArray").map(([, hint]) => hint);
}

test("two fingers enlarge the picture, one moves it within its borders, and a tap finds what is seen", async () => {
	play = await Play.open(1002);
	const [map, mask] = [play.node("map"), play.node("mask")];
	pinch(100, 700);
	expect(map.scale).toBeCloseTo(2);
	pinch(600, 300);
	expect(map.scale, "each pair of fingers begins anew").toBeCloseTo(1.5);
	drag({ x: 100, y: 1000 }, { x: 700, y: 1000 });
	drag({ x: 100, y: 1000 }, { x: 700, y: 1000 });
	expect(map.x).toBeCloseTo((map.width * map.scale - mask.width) / 2);
	const level = levelOf<FindSpotFrame>(play);
	const left = level.point;
	const seen = level.spots.find((spot) => holds(engine.view, pointOf(spot)))!;
	const { x, y } = pointOf(seen);
	tap({ x: x + 0.6 * seen.width, y });
	expect([level.point, seen.get(Sprite)?.enabled]).toEqual([left - 1, true]);
	pinch(900, 100);
	expect(map.scale).toBe(1);
});

test("nobody pulls the first picture off the screen, though a thing in it is called like its frame", async () => {
	play = await Play.open(1001);
	const map = play.node("mask/map");
	for (const [x, y] of [
		[700, 1100],
		[50, 300],
	]) {
		drag({ x: 375, y: 700 }, { x, y });
		const { view } = engine;
		const box = map.worldBox();
		expect([box.x <= view.x, box.x + box.width >= view.x + view.width]).toEqual([true, true]);
		expect([box.y <= view.y, box.y + box.height >= view.y + view.height]).toEqual([true, true]);
	}
});

test.each([
	[1017, "an1", { x: 560, y: 1010 }],
	[5027, "click/0", { x: 50, y: 780 }],
])(
	"in level %i whoever presses something that isn't sought reads so, and also what he has found",
	async (id, sought, other) => {
		play = await Play.open(id);
		await play.untilOpen();
		const read = () =>
			play.level.node.children.flatMap((one) => (one.name === "missed" ? one.get(Label)?.text : []));
		const at = pointOf(play.node(sought));
		tap(other);
		expect(read()).toEqual([expect.stringMatching(/再找找|不是这个/)]);
		// The next word takes the place of the one that it would lie upon.
		tap({ x: other.x + 10, y: other.y + 10 });
		expect(read()).toHaveLength(1);
		await play.wait(2);
		expect(read()).toEqual([]);
		tap(at);
		await play.wait(1);
		tap(at);
		expect(read()).toEqual(["找到过啦"]);
	},
);

test.each([
	["the boy in front is found, not the one behind him", 1021, { x: 530, y: 530 }, "an5"],
	["who has a monkey round his neck is none himself", 1014, { x: 505, y: 525 }, null],
	["a finger beside a small monkey means it", 1014, { x: 140, y: 760 }, "an4"],
	["the sleeper hides the wardrobe behind him", 1016, { x: 210, y: 730 }, null],
	["her raised arm is hers, not the door behind it", 5003, { x: 110, y: 700 }, "nv"],
	["the pig's ear is its own, not the staff behind it", 5002, { x: 200, y: 440 }, "zhu"],
])("a press is meant for what is seen there: %s", async (_what, id, at, meant) => {
	play = await Play.open(id);
	await play.wait(0.5);
	const { finger } = play.level as unknown as { finger: { pressed: string } };
	touches.down(0, at);
	engine.step(1 / 60);
	const { pressed } = finger;
	touches.up(0, at);
	expect(pressed).toBe(meant ?? "");
});

test("a hint rings one thing after the other, and the last one tells that there are no more", async () => {
	play = await Play.open(1010);
	const { spots, layerScript } = levelOf<FindSpotFrame>(play);
	expect(layerScript?.totalCount).toBe(spots.length - 1);
	const told = tickedOff();
	await play.tap("an1");
	expect([told(), play.node("an4").active, play.node("an5").active]).toEqual([[], true, true]);
	for (const _ of spots) {
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.1);
	}
	expect(spots.filter((spot) => spot.child("circle"))).toHaveLength(spots.length - 1);
	expect(told()).toEqual([-1]);
});

test.each([6001, 6002])("a hint in gallery %i brings what it rings out from under the panel", async (id) => {
	play = await Play.open(id);
	await play.untilOpen();
	const last = play.node("wrong").children.at(-1)!;
	const { content } = levelOf<GalleryFrame>(play);
	const { view } = engine;
	for (const hidden of [view.y + 60, view.y + view.height - 50]) {
		content!.y += hidden - last.toWorld().y;
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.5);
		expect(holds(freeScreen(0), last.toWorld())).toBe(true);
	}
});

test("the television is off until it is tapped", async () => {
	play = await Play.open(1004);
	const picture = play.node("tv").get(Sprite);
	expect([picture?.enabled, play.node("an9").active]).toEqual([false, false]);
	await play.tap("tv");
	expect([picture?.enabled, play.node("an9").active]).toEqual([true, true]);
});

test.each([
	[1004, "tv", "an9"],
	[1010, "an1", "an4"],
])("what comes out in level %i can be seen before it is found", async (level, opener, spot) => {
	play = await Play.open(level);
	const hidden = play.node(spot);
	const isSeen = () => hidden.active && hidden.children.some((part) => part.get(Sprite)?.enabled);
	expect([isSeen(), hidden.get(Sprite)?.enabled]).toEqual([false, false]);
	await play.tap(opener);
	expect([isSeen(), hidden.get(Sprite)?.enabled]).toEqual([true, false]);
});

test("a pair is ticked off once, when both are found", async () => {
	play = await Play.open(5002);
	const told = tickedOff();
	await play.tap("an6");
	expect(told()).toEqual([]);
	await play.tap("an7");
	await play.tap("an8");
	expect(told()).toEqual([3, 5]);
});

test("the last find decides the level, and its line ends before the result comes", async () => {
	play = await Play.open(5004);
	const level = levelOf<FindSpotFrame>(play);
	for (const spot of level.spots) {
		spot.active = true;
		expect(level.isDecided).toBe(false);
		await play.tap(spot.name);
	}
	expect(level.isDecided, "the clock cannot run out any more").toBe(true);
	await play.wait(1.5);
	expect([play.node("gossip").active, play.results]).toEqual([true, 0]);
	expect(await play.outcome()).toEqual({ won: true, canRevive: false });
	await play.wait(3);
	expect(play.results).toBe(1);
});

test.each([
	[1004, "tv", 10],
	[1010, "an1", 8],
])("every hint in level %i rings something that can be seen", async (level, opener, count) => {
	play = await Play.open(level);
	const rings = () => play.level.node.descendants().filter(({ name, inPlay }) => name === "circle" && inPlay);
	for (let given = 1; given <= count; given++) {
		pinch(100, 700);
		GameApp.eventManager.emit("ShowDTips");
		await play.wait(0.1);
		expect([rings().length, play.node("map").scale]).toEqual([given, 1]);
	}
	await play.tap(opener);
	expect(rings()).toHaveLength(count - 1);
});

test("in an enlarged picture a thing is dropped where it is seen, and nothing is found beneath the panel", async () => {
	play = await Play.open(5004);
	pinch(100, 700);
	const map = play.node("map");
	const lay = (spot: Node, at: Point) => {
		const { x, y } = pointOf(spot);
		map.setPosition(map.x + at.x - x, map.y + at.y - y);
	};
	const { spots } = levelOf<FindSpotFrame>(play);
	const shown = spots.filter(({ active }) => active);
	const panel = play.level.layerScript!.node;
	for (const bar of ["title", "progressBar"]) {
		const at = pointOf(panel.child(bar)!);
		lay(shown[0], at);
		tap(at);
	}
	expect(levelOf<FindSpotFrame>(play).point).toBe(spots.length);

	const [pig, leaf] = [play.node("girl5_1"), play.node("zhucai")];
	lay(pig, { x: 500, y: 700 });
	const { x, y } = pointOf(pig);
	drag(leaf, { x: x - 0.8 * pig.width, y });
	expect(play.node("girl5_2").active).toBe(true);
});

test("a thing that is held when a second finger comes stays in the hand, and goes back in the end", async () => {
	play = await Play.open(5004);
	const [map, leaf] = [play.node("map"), play.node("zhucai")];
	const home = leaf.position;
	const { x, y } = pointOf(leaf);
	const [held, other] = [
		{ x: x + 60, y: y + 60 },
		{ x: 100, y: 900 },
	];
	const step = (kind: "down" | "move" | "up", id: number, at: Point) => {
		touches[kind](id, at);
		engine.step(1 / 60);
	};
	step("down", 0, { x, y });
	step("move", 0, held);
	step("down", 1, other);
	for (const far of [40, 300]) step("move", 1, { x: other.x, y: other.y + far });
	const grip = map.toLocal(held);
	expect([map.scale > 1, Math.round(leaf.x - grip.x)]).toEqual([true, 0]);
	step("up", 1, other);
	step("up", 0, held);
	expect(leaf.position).toEqual(home);
});

test("an enlarged text moves with the finger, and no character is taken for a wrong one", async () => {
	play = await Play.open(6006);
	await play.untilOpen();
	pinch(100, 700);
	const [map, errors] = [play.node("map"), play.node("wrongNum").get(Label)?.text];
	const { x } = map;
	drag({ x: 375, y: 700 }, { x: 300, y: 700 });
	expect(map.x).toBeLessThan(x);
	pinch(300, 500);
	expect(play.node("wrongNum").get(Label)?.text).toBe(errors);
});

test("when all has been found, one sees what has become of it, and hears a word about it before the result", async () => {
	play = await Play.open(1001);
	const [map, word] = [play.node("map"), play.node("afterwards/last word")];
	const { spots } = levelOf<FindSpotFrame>(play);
	for (const spot of spots.slice(1)) await play.tap(`touchBoard/${spot.name}`);
	pinch(100, 300);
	expect(map.scale).toBeGreaterThan(1);
	levelOf<FindSpotFrame>(play).onFindAnswer(spots[0]);
	expect([map.scale, word.inPlay]).toEqual([1, false]);
	await play.until("somebody has the last word", () => word.inPlay, 3);
	expect(play.node("afterwards").opacity).toBe(255);
	await play.wait(2);
	expect(GameApp.uiManager?.hasPopup()).toBe(false);
	expect((await play.outcome()).won).toBe(true);
});
