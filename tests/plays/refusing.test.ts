import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { thing } from "../../content/scene/thing";
import { works } from "../../content/scene/worker";
import { Label } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { does, itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { hide, say } from "../../game/scripts/frames/shared/cues";
import { levelOf, type Play } from "../support/play";
import { drag, pointOf } from "../support/touch";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => play.close());

const look = icon("package", 90);

/** He wants a hat, and a brush when he has it. She stands at his side. */
class Level9941 extends ItemTableFrame {
	protected total = 2;
	protected waits = false;
	protected revive = [];
	readonly refusals = { granny: 2 };
	protected intro = [say(1)];
	config = itemTable("nan", {
		hat: right(),
		brush: right(undefined, undefined, { safeAfter: ["hat"] }),
		coat: right(undefined, undefined, { answerId: 0, needs: ["hat"], notYet: 3 }),
		blind: does(hide("blind")),
		lid: does(hide("lid")),
	});
}

const open = () =>
	openTrial(
		Level9941,
		itemScene(Level9941, {
			place: bareWall(),
			things: () => [
				person("granny", "old-woman").at(-250, 0),
				person("nan", "man").at(0, 0),
				person("nv", "woman").at(110, 0),
				thing("dirt", look).at(-250, -150),
				thing("blind", look).at(0, -200),
				thing("lid", look).at(200, -200),
			],
			tray: {},
			items: {
				hat: { look, hint: "1" },
				brush: { look, hint: "2", steps: works({ gone: "dirt" }) },
				coat: { look },
				blind: { by: "up" },
				lid: { by: "tap" },
			},
			voices: { nan: "man", granny: "oldWoman" },
			lines: { 1: ["granny", "他冷"], 2: ["granny", "我不冷"], 3: ["nan", "先戴帽子"] },
		}),
	);

/** What can be read, by whoever says it. */
const said = () =>
	play
		.node("duihua")
		.children.filter(({ active }) => active)
		.map((bubble) => [bubble.name, bubble.getBeneath(Label)?.text]);

test("whoever is under the finger refuses, beside a wish that can be read on", async () => {
	play = await open();
	await play.untilOpen();
	await play.wait(3);
	const wish = ["granny", "他冷"];
	expect(said()).toEqual([wish]);
	const offers: (string | undefined)[] = [];
	for (let i = 0; i < 3; i++) {
		await play.drag("Touch/hat", "nv");
		offers.push(said().find(([name]) => name === "anybody")?.[1]);
		expect(said()).toContainEqual(wish);
	}
	expect(levelOf<Level9941>(play).count, "he stands beside her").toBe(0);
	expect(offers.filter((line, i) => !line || line === offers[i - 1])).toEqual([]);

	await play.drag("Touch/coat", "granny");
	expect(said(), "his own line isn't for her").toEqual([["granny", "我不冷"]]);
	await play.wait(5);
	expect(said()).toEqual([wish]);
	await play.drag("Touch/coat", "nan");
	expect(said()).toContainEqual(["nan", "先戴帽子"]);
});

test("what has one use needs no other touch for it", async () => {
	play = await open();
	await play.untilOpen();
	await play.swipe("blind", "left");
	expect(play.node("blind").active, "the wrong way").toBe(true);
	await play.wait(1);
	await play.tap("blind");
	drag(play.node("lid"), pointOf(play.node("nan")));
	await play.wait(0.1);
	expect(["blind", "lid"].map((name) => play.node(name).active)).toEqual([false, false]);
});

test("a tool that comes too early leaves the scene as it was", async () => {
	play = await open();
	await play.untilOpen();
	await play.drag("Touch/brush", "nan");
	await play.revive();
	expect(play.node("dirt").active).toBe(true);
	await play.drag("Touch/hat", "nan");
	await play.drag("Touch/brush", "nan");
	await play.wait(1);
	expect(play.node("dirt").active).toBe(false);
});
