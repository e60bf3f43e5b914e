import { afterEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { levelOf, Play } from "../support/play";
import { drag, lift, moveTo, press } from "../support/touch";
import { openTrial } from "../support/trial";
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

/** He speaks at first, and about each thing that he gets. */
class Level9951 extends ItemTableFrame {
	config = itemTable("nan", { hat: right(2), scarf: right(3), coat: right(4) });
}

test("a move that comes a moment too early is made as soon as it can be, once, and only if he still stands there", async () => {
	const look = icon("package", 90);
	play = await openTrial(Level9951, () =>
		itemScene(Level9951, {
			place: bareWall(),
			things: () => [person("nan", "man").at(0, 0)],
			tray: {},
			items: {
				hat: { look, hint: "1", says: "帽子" },
				scarf: { look, hint: "2", says: "围巾" },
				coat: { look, hint: "3", says: "大衣" },
			},
			voices: { nan: "man" },
			lines: { 1: ["nan", "冷"] },
		}),
	);
	const nan = play.node("nan");
	const found = () => levelOf<Level9951>(play).count;
	const isTaken = async () => {
		await play.untilOpen();
		await play.wait(0.4);
		return found();
	};
	drag(play.node("Touch/hat"), nan);
	expect([play.isOpen, found()]).toEqual([false, 0]);
	expect(await isTaken()).toBe(1);

	drag(play.node("Touch/scarf"), nan);
	nan.x += 200;
	expect(await isTaken(), "he has gone elsewhere").toBe(1);

	await play.drag("Touch/scarf", "nan");
	const coat = play.node("Touch/coat").toWorld();
	const above = { x: coat.x, y: coat.y + 60 };
	press(coat);
	moveTo(coat, above);
	expect([play.isOpen, found()]).toEqual([false, 2]);
	await play.untilOpen();
	await play.wait(0.1);
	moveTo(above, nan);
	lift(nan);
	expect(found(), "the finger was still down, and takes it now").toBe(3);
});
