/*
 * Checks what a short pull does: whether an item goes back, is given or loses the level. A trial
 * level with one man, a tray and four items is opened afresh for each case, an item is pulled from
 * its touch point by a fixed offset, and half a second later the level's count and decision are
 * read. The last test pulls a figure in level 4089 in the same way. The tests share one variable
 * for the open play, which is closed after each of them.
 */
import { afterEach, expect, test } from "vitest";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { area } from "../../content/scene/thing";
import type { Point } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { liesAt } from "../../game/scripts/toolkit/reach";
import { levelOf, Play } from "../support/play";
import { pointOf, drag as pull } from "../support/touch";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => play.close());

class Level9974 extends ItemTableFrame {
	protected override intro = [];
	config = itemTable("nan", { hat: right(), key: right(), cup: right(), soap: losing() });
}

const look = "top-hat";

/** He stands close behind the tray and reaches below its edge; soap and cup lie at his body. */
const open = () =>
	openTrial(Level9974, () =>
		itemScene(Level9974, {
			place: bareWall(),
			things: () => [person("nan", "man").at(0, -480), area("floor", 230, -230, 290, 300)],
			tray: {},
			items: {
				hat: { look, hint: "帽子" },
				key: { look, hint: "钥匙", onto: "floor" },
				cup: { look, hint: "杯子", at: [0, -260] },
				soap: { look, at: [70, -200] },
			},
			voices: { nan: "man" },
			lines: {},
		}),
	);

/**
 * The offsets start where the item is gripped. The cup's pulls are about 45 and 90 long, the
 * soap's 70 and about 106; in both pairs the shorter goes back and the longer takes effect.
 */
const PULLS: readonly (readonly [what: string, item: string, by: Point, outcome: string])[] = [
	["along its tray, behind which he stands", "hat", { x: 60, y: 20 }, "back"],
	["out of its tray onto him", "hat", { x: 60, y: 240 }, "given"],
	["a little, though it lies on him", "cup", { x: 40, y: 20 }, "back"],
	["farther, and is still on him", "cup", { x: 0, y: 90 }, "given"],
	["over him, but less than a hand's breadth", "soap", { x: -70, y: 0 }, "back"],
	["over him by more than that", "soap", { x: -70, y: 80 }, "lost"],
];

test.each(PULLS)("what is pulled %s", async (_what, item, by, outcome) => {
	play = await open();
	await play.untilOpen();
	const from = pointOf(play.node(`Touch/${item}`));
	pull(from, { x: from.x + by.x, y: from.y + by.y });
	await play.wait(0.5);
	const given = levelOf<Level9974>(play).count ? "given" : "back";
	// A decided level reads as lost whatever its count is; otherwise one accepted item is enough
	// for "given".
	expect(play.level.isDecided ? "lost" : given).toBe(outcome);
});

test("a right thing that is let go beside somebody is his, though another thing belongs there", async () => {
	play = await open();
	await play.untilOpen();
	const { x, y, width } = play.node("nan").ownWorldBox();
	// Fifty past the side of his box, so the item is let go beside him. The check below proves
	// that this point really lies on the floor.
	const there = { x: x + width + 50, y: y + 200 };
	expect(liesAt(play.node("floor"), there)).toBe(true);
	pull(pointOf(play.node("Touch/hat")), there);
	await play.wait(0.5);
	expect(levelOf<Level9974>(play).count).toBe(1);
});

test.each([
	[40, false],
	[140, true],
])("who would lose by being drawn to the bed, drawn by %i: lost %s", async (by, isLost) => {
	play = await Play.open(4089);
	await play.untilOpen();
	const from = pointOf(play.node("nan"));
	pull(from, { x: from.x + by, y: from.y });
	await play.wait(0.5);
	expect(play.level.isDecided || !play.isOpen).toBe(isLost);
});
