import { afterEach, expect, test, vi } from "vitest";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { levelOf, Play } from "../support/play";
import { give, takerOf } from "./giving";

let play: Play;
afterEach(() => play.close());

test("who has to wait sees it in the tray, and loses no time by it", async () => {
	play = await Play.open(4279);
	await give(play, "xie");
	await play.wait(0.6);
	const item = play.node("Touch/books");
	const { time } = play.level.layerScript!;
	expect([play.isOpen, item.opacity < 255]).toEqual([false, true]);
	await play.wait(1);
	expect(play.level.layerScript!.time).toBe(time);
	await play.untilOpen();
	expect(item.opacity).toBe(255);
	await play.wait(1);
	expect(play.level.layerScript!.time).toBeLessThan(time);
});

test("several hands can be served at once", async () => {
	play = await Play.open(4155);
	await play.untilOpen();
	for (const key of ["gloves", "polish", "ring"]) await play.drag(`Touch/${key}`, takerOf(play, key).name);
	expect(levelOf<ItemTableFrame>(play).count).toBe(3);
});

test("what follows from quick moves is still said", async () => {
	play = await Play.open(4047);
	await play.untilOpen();
	const said = vi.spyOn(levelOf<ItemTableFrame>(play), "showSpeak");
	for (const key of ["hammer", "sponge", "bread"]) {
		await play.wait(1);
		await play.drag(`Touch/${key}`, takerOf(play, key).name);
	}
	await play.wait(12);
	expect(said.mock.calls.map(([line]) => line)).toContain(17);
});
