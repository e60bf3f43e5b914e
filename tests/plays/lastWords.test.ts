import { afterEach, expect, test } from "vitest";
import { breathe } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { Label, Skeleton } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { following, itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { hurry, relax, say, start, wait } from "../../game/scripts/frames/shared/cues";
import { talkers } from "../../game/scripts/frames/shared/LevelBase";
import { Play } from "../support/play";
import { openTrial } from "../support/trial";
import { lost as lostMakeover } from "./levels/4062";

let play: Play;
afterEach(() => play.close());

/** Somebody who says what he wants, and has to hurry at last. */
class Level9934 extends ItemTableFrame {
	protected override total = 4;
	protected override waits = false;
	protected override speakers = talkers("nan");
	protected override intro = [say(1)];
	protected override follows = [following(["key", "hat"], hurry(9))];
	config = itemTable("nan", {
		hat: right(2),
		key: right(3, undefined, { before: [wait(1)] }),
		book: right(4, undefined, { before: [start("nan", "eats", "idle")] }),
		stone: right(undefined, undefined, { appears: ["key", "hat"], begins: [relax] }),
	});
}

const look = icon("package", 90);
const gift = { look, hint: "1" };
const motion = breathe({ length: 4 });

const open = () =>
	openTrial(Level9934, () =>
		itemScene(Level9934, {
			place: bareWall(),
			things: () => [person("nan", "man", {}, { idle: motion, say: motion, eats: motion })],
			tray: {},
			items: { hat: gift, key: gift, book: gift, stone: gift },
			voices: { nan: "man" },
			lines: { 1: ["nan", "我饿了"], 2: ["nan", "好帽子"], 3: ["nan", "门呢？"], 4: ["nan", "好吃"] },
		}),
	);

/** What can be read at this moment. */
const said = () =>
	play
		.node("duihua")
		.children.filter(({ active }) => active)
		.map((bubble) => bubble.getBeneath(Label)?.text);

test("a wish stands until the next move, thanks go after some seconds, and only the last move has the word", async () => {
	play = await open();
	await play.untilOpen();
	await play.wait(20);
	expect(said()).toEqual(["我饿了"]);
	await play.drag("Touch/hat", "nan");
	await play.wait(0.2);
	expect(said()).toEqual(["好帽子"]);
	await play.wait(12);
	expect(said()).toEqual([]);
	await play.drag("Touch/key", "nan");
	await play.drag("Touch/book", "nan");
	await play.wait(2);
	expect(said(), "the key's line comes too late").toEqual(["好吃"]);
});

test("a line doesn't cut off what its speaker has just begun", async () => {
	play = await open();
	await play.untilOpen();
	await play.drag("Touch/book", "nan");
	await play.wait(0.5);
	expect([said(), play.node("nan").get(Skeleton)?.animation]).toEqual([["好吃"], "eats"]);
});

test("a mistake that somebody is blamed for is seen on him again, whatever he has put on since", async () => {
	play = await Play.open(4062);
	await lostMakeover(play);
	await play.until("the judge's verdict", () => play.node("duihua/nan").inPlay);
	expect(play.node("nv").get(Skeleton)!.skin.split(" ").at(-1)).toBe("you");
});
