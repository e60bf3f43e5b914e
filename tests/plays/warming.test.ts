import { afterEach, expect, test } from "vitest";
import { Skeleton } from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { levelOf, Play } from "../support/play";

let play: Play;
afterEach(() => play.close());

/** Finds so many answers, and waits until they are seen. */
async function find(from: number, to: number): Promise<void> {
	for (let id = from; id <= to; id++) levelOf<ItemTableFrame>(play).updateTipsArray(id);
	await play.wait(0.7);
}

test.each([
	[4261, 9, 0.1],
	[4261, 10, 0],
	[4262, 8, 0.2],
	[4276, 9, 0.1],
])("in level %i %i answers leave %f of the frost", async (id, answers, left) => {
	play = await Play.open(id);
	const frost = play.node("leng");
	const before = frost.opacity;
	await find(1, answers);
	expect(frost.opacity / before).toBeCloseTo(left, 1);
});

test.each([
	[4262, 0.8],
	[4267, 1],
	[4283, 1],
])("the thermometer of level %i rises bit by bit, up to %f in the end", async (id, end) => {
	play = await Play.open(id);
	const level = levelOf<ItemTableFrame>(play);
	const figure = play.node("wenduji").get(Skeleton)!;
	const height = () => figure.posed().find(({ name }) => name === "top")!.y;
	await play.wait(0.6);
	const [empty, total] = [height(), Object.values(level.config).filter(({ answerId }) => answerId).length];
	level.updateTipsArray(1);
	await play.wait(0.25);
	const halfWay = height();
	await play.wait(0.5);
	expect([halfWay > empty, halfWay < height()]).toEqual([true, true]);
	await find(2, total);
	expect((height() - empty) / 232).toBeCloseTo(end, 2);
});
