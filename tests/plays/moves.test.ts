import { afterEach, describe, expect, test, vi } from "vitest";
import { breathe } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { effect } from "../../content/kit/sounds";
import { dialogue, heard } from "../../content/level";
import { itemScene } from "../../content/scene/itemScene";
import { lyrics } from "../../content/scene/lyrics";
import { person } from "../../content/scene/people";
import { bubble, mapScene, stage, tokens } from "../../content/scene/stage";
import { tell } from "../../content/scene/steps";
import { area, group, thing } from "../../content/scene/thing";
import { accepts, item, swipes, tapRuns } from "../../content/scene/toolkit";
import { audio, Label, type Node } from "../../engine";
import { GameApp } from "../../game/scripts";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { nextInLine } from "../../game/scripts/frames/give/lineUp";
import { MapStepFrame } from "../../game/scripts/frames/give/MapStepFrame";
import { StepTableFrame } from "../../game/scripts/frames/give/StepTableFrame";
import { SceneDragFrame } from "../../game/scripts/frames/move/SceneDragFrame";
import { dragged, swiped, tapped } from "../../game/scripts/frames/shared/autoPlay";
import {
	hear,
	hearOut,
	run,
	say,
	showOnly,
	sing,
	together,
	wait,
} from "../../game/scripts/frames/shared/cues";
import type { ToolkitFrame } from "../../game/scripts/frames/shared/ToolkitFrame";
import { drag, onto, swipe, tap } from "../../game/scripts/frames/shared/touchables";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { popup } from "../support/game";
import { levelOf, Play } from "../support/play";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(async () => {
	GameApp.dataManager.isAiPlay = false;
	vi.restoreAllMocks();
	await play.close();
	expect(play.errors).toEqual([]);
});

const speech = dialogue(
	{ host: "man" },
	...Array.from({ length: 6 }, (_, i) => ["host", `好${i + 1}`] as const),
);
const host = () => person("host", "man", {}, { idle2: breathe, idle3: breathe }).at(0, -200);
const bubbles = [bubble("host", 0, 240)];

describe("a table of moves", () => {
	/** Tea; a lamp, which the level sees to itself; a curtain that needs both, and the door after all of them. */
	class Level9911 extends StepTableFrame {
		protected override total = 4;
		config = itemTable("host", {
			tea: { speakId: 2 },
			curtain: { needs: 2 },
			door: { safeAfter: 3, early: [say(3)] },
			bomb: { isLose: true, speakId: 4, after: [run(() => this.story.push("smoke"))] },
		});
		story: string[] = [];
		light(): void {
			this.updateTipsArray(4);
		}
		protected override autoPlay = {
			moves: [
				[dragged("tea", "host")],
				[tapped("lamp"), swiped("curtain", "left")],
				[dragged("door", "host")],
			],
			every: [1, 2],
		} as const;
	}
	const move = (data = "") => [tell(Level9911, "locigCommon", data)];
	const table = () => ({
		...stage({
			place: bareWall(),
			things: [
				accepts(accepts(accepts(host(), "tea", move()), "door", move()), "bomb", move()),
				item("tea", "teapot").at(-300, 0),
				item("door", "door").at(-300, 200),
				item("bomb", "bomb").at(300, 200),
				tapRuns(thing("lamp", icon("light-bulb", 90)).at(300, 0), [tell(Level9911, "light")]),
				swipes(thing("curtain", icon("scroll", 90)).at(300, -300), { left: move("curtain") }),
			],
			bubbles,
		}),
		hints: ["茶", "帘", "门", "灯"],
		speech,
	});

	test("is won by its last move, which loses before the others", async () => {
		play = await openTrial(Level9911, () => table());
		await play.drag("door", "host");
		expect(await play.outcome()).toEqual({ won: false, canRevive: false });

		await play.again();
		await play.swipe("curtain", "left");
		expect(levelOf<Level9911>(play).count, "too early").toBe(0);
		await play.drag("tea", "host");
		await play.tap("lamp");
		await play.swipe("curtain", "left");
		await play.drag("door", "host");
		expect(await play.outcome()).toMatchObject({ won: true });
	});

	test("is lost with everything that the row of a losing move shows", async () => {
		play = await openTrial(Level9911, () => table());
		await play.drag("bomb", "host");
		expect(await play.outcome()).toMatchObject({ won: false });
		expect(levelOf<Level9911>(play).story).toEqual(["smoke"]);
	});

	test("plays itself, each move once", async () => {
		GameApp.dataManager.isAiPlay = true;
		play = await openTrial(Level9911, () => table());
		vi.spyOn(Math, "random").mockReturnValue(0);
		expect(await play.outcome()).toMatchObject({ won: true });
	});
});

describe("equal tokens", () => {
	/** The host wants two coins, and the dog one, when the host has had enough. */
	class Level9912 extends MapStepFrame {
		protected override keeps = true;
		protected override total = 3;
		protected override intro = [];
		config = itemTable("", {
			host: right(2, "idle2"),
			second: right(undefined, "idle3", { spineName: "host", needs: ["host"] }),
			dog: right(3, undefined, { needs: ["second"] }),
		});
		protected override closing = [say(4)];
	}

	test("go to any thing that has a row, and to the nearest of them", async () => {
		play = await openTrial(Level9912, () => ({
			...itemScene(Level9912, {
				place: bareWall(),
				things: () => [host(), area("second", 0, 0, 190, 300), thing("dog", icon("dog", 90)).at(300, 0)],
				tokens: tokens("coin", icon("coin", 80), 4),
				items: { host: { says: "一" }, second: {}, dog: { says: "二" } },
				speaker: "host",
				voices: { host: "man" },
				lines: { 4: ["host", "好"] },
			}),
			hints: ["一", "二", "狗"],
		}));
		const left = () => [1, 2, 3, 4].filter((i) => play.node(`coin${i}`).active).length;
		await play.untilOpen();
		await play.drag("coin4", "dog");
		expect(left(), "the dog has to wait").toBe(4);
		await play.drag("coin4", "second");
		await play.drag("coin3", "second");
		await play.drag("coin2", "host");
		expect(left(), "the host has had enough").toBe(2);
		await play.drag("coin2", "dog");
		expect(await play.outcome()).toMatchObject({ won: true });
	});
});

test("a move that leads to nothing is answered all the same", async () => {
	class Level9917 extends SceneDragFrame {
		protected override total = 1;
		protected override refusals = { host: 3 };
		protected touchables = () => [
			drag(
				"gift",
				onto("box", () => {}),
				onto("door", () => this.loseCall()),
			),
			swipe("box", "up", () => {}),
		];
	}
	play = await openTrial(Level9917, () => ({
		scene: mapScene({
			place: bareWall(),
			things: [
				thing("door", icon("door", 90)).size(300, 500),
				host(),
				thing("gift", icon("wrapped-gift", 90)).at(-300, -300),
				thing("box", icon("package", 90)).at(300, -300),
			],
			bubbles,
		}),
		hints: ["礼"],
		speech,
	}));
	const said = () => play.node("duihua/host").getBeneath(Label)?.text;
	await play.untilOpen();
	await play.tap("gift");
	expect(said(), "offered to nobody").toBe("好1");
	await play.drag("gift", "host");
	expect([said(), play.node("gift").x], "not to the door behind him").toEqual(["好3", -300]);

	await play.swipe("box", "left");
	expect(play.node("box").angle, "it is loose").not.toBe(0);
	await play.wait(1);
	expect(play.node("box").angle).toBe(0);
});

test("a lost move can be taken back: what has lost lies where it lay, and what was found counts", async () => {
	class Level9915 extends SceneDragFrame {
		protected override total = 1;
		protected override revive = [run(() => this.story.push("goes on"))];
		story: string[] = [];
		protected touchables = () => [
			tap("host", () => this.rightAct(1, say(2))),
			drag(
				"bomb",
				onto("host", () => this.loseCall([say(3)])),
			),
		];
	}
	play = await openTrial(Level9915, () => ({
		scene: mapScene({
			place: bareWall(),
			things: [host(), thing("bomb", icon("bomb", 90)).at(300, 0)],
			bubbles,
		}),
		hints: ["人"],
		speech,
	}));
	await play.untilOpen();
	await play.drag("bomb", "host");
	expect(await play.outcome()).toEqual({ won: false, canRevive: true });
	popup("ResultPopup")?.get(ResultPopup)?.resurgenceCallBack?.();
	popup("ResultPopup")?.destroy();
	expect(levelOf<Level9915>(play).story).toEqual(["goes on"]);
	expect([play.node("bomb").active, play.node("bomb").x]).toEqual([true, 300]);
	await play.untilOpen();
	await play.tap("host");
	await play.until("the second result", () => play.results === 2);
});

test("a song is sung word by word while its voice is heard, and the line of people moves up", async () => {
	class Level9916 extends SceneDragFrame {
		protected override total = 1;
		protected touchables = () => [
			tap("host", () =>
				this.rightAct(
					1,
					together([sing("lyric1", 2)], [wait(1)]),
					showOnly("lyric2"),
					nextInLine(["first", "second", "third"], { to: { x: 600 } }),
				),
			),
		];
	}
	const people = ["first", "second", "third"].map((name, i) =>
		thing(name, icon("man", 90)).at(i * 100, -400),
	);
	play = await openTrial(Level9916, () => ({
		scene: mapScene({
			place: bareWall(),
			things: [
				host(),
				people[0],
				thing("rope", icon("knot", 40)),
				people.slice(1),
				group("lyrics", lyrics(["啦啦啦", "嘿嘿"])),
			],
			bubbles,
		}),
		hints: ["唱"],
		speech,
	}));
	const sung = () => play.node("lyric1/sung").width;
	await play.untilOpen();
	await play.tap("host");
	await play.wait(0.9);
	const half = sung();
	await play.wait(0.9);
	expect([half > 0, sung() > half, play.node("lyric2").active]).toEqual([true, true, false]);
	await play.wait(1.2);
	expect([play.node("lyric1").active, play.node("lyric2").active]).toEqual([false, true]);
	expect([play.node("first").active, play.node("second").x, play.node("third").x]).toEqual([false, 0, 100]);
	const layers = ["second", "rope", "third"].map((name) => play.node(name).siblingIndex);
	expect(layers).toEqual(layers.toSorted((a, b) => a - b));
	expect(await play.outcome()).toMatchObject({ won: true });
});

test.each([
	["past the others", false],
	["behind them", true],
])("a line closes up to its right places, however fast one after the other leaves %s", async (_, behind) => {
	play = await Play.open(4015);
	await play.untilOpen();
	const place = ({ x, y, scaleX }: Node) => [x, y, scaleX].map((value) => Math.round(100 * value));
	const [first, second] = ["ss1", "ss2"].map((name) => place(play.node(name)));
	/** Which of them stands farthest back, and who before him. */
	const fromTheBack = (...names: string[]) =>
		names
			.map((_, i) => i)
			.sort((a, b) => play.node(names[a]).siblingIndex - play.node(names[b]).siblingIndex);
	const order = fromTheBack("ss1", "ss2", "ss3", "ss4");
	for (const line of [
		["ss1", "ss2", "ss3", "ss4", "ss5", "ss6"],
		["ss2", "ss3", "ss4", "ss5", "ss6"],
	]) {
		levelOf<ToolkitFrame>(play)["perform"]([nextInLine(line, { to: { x: -640 }, behind })]);
		await play.wait(0.2);
	}
	await play.wait(0.5);
	// The first one has gone; the second one is still on his way.
	expect(play.node("ss1").active).toBe(false);
	expect(play.node("ss2").siblingIndex < play.node("ss6").siblingIndex).toBe(behind);
	await play.wait(1);
	expect(["ss3", "ss4"].map((name) => place(play.node(name)))).toEqual([first, second]);
	// Whoever stands farther back doesn't hide those before him.
	expect(fromTheBack("ss3", "ss4", "ss5", "ss6")).toEqual(order);
});

test("a noise cuts nobody short, nor another noise; whoever waits for it goes on without sounds, too", async () => {
	const told: string[] = [];
	class Level9917 extends SceneDragFrame {
		protected override total = 1;
		protected override introWaits = false;
		protected override intro = [say(1), run(() => told.push("asked"))];
		protected touchables = () => [
			tap("rope", () => this.perform([hear(2)])),
			tap("host", () => this.perform([hearOut(2), run(() => told.push("tied"))])),
		];
	}
	play = await openTrial(Level9917, () => ({
		scene: mapScene({
			place: bareWall(),
			things: [host(), thing("rope", icon("knot", 90)).at(300, 0)],
			bubbles,
		}),
		hints: ["绳"],
		speech: [
			...dialogue({ host: "man" }, ["host", "先系这头，再系那头，最后打个蝴蝶结，一样都不能少！"]),
			heard(2, effect("rustle")),
		],
	}));
	const [begun, stopped] = [vi.spyOn(audio, "play"), vi.spyOn(audio, "stop")];
	await play.wait(0.3);
	await play.tap("rope");
	await play.wait(0.4);
	await play.tap("rope");
	expect(begun.mock.calls.filter(([clip]) => clip?.name === "rustle")).toHaveLength(2);
	expect([stopped.mock.calls, told, play.node("duihua/host").active]).toEqual([[], [], true]);
	await play.until("the end of the line", () => told.length === 1);
	GameApp.dataManager.configVo.effect = false;
	await play.tap("host");
	await play.until("what follows", () => told.length === 2, 3);
});
