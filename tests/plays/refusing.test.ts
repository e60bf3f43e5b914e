import { afterEach, expect, test } from "vitest";
import { sleep } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall, zoo } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { moving, person, unaware } from "../../content/scene/people";
import { area, thing } from "../../content/scene/thing";
import { works } from "../../content/scene/worker";
import { Label, meets, type Node, type Point } from "../../engine";
import { SpeechBubble } from "../../game/scripts";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { hide, say } from "../../game/scripts/frames/shared/cues";
import { isSeenAt, middleOf } from "../../game/scripts/toolkit/reach";
import { levelOf, Play } from "../support/play";
import { placesOf } from "../support/seen";
import { drag, pointOf, tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { useTools } from "./tools";

let play: Play;
afterEach(() => play.close());

const look = icon("package", 90);

/** He wants a hat, and a brush when he has it. She stands at his side. */
class Level9941 extends ItemTableFrame {
	protected override total = 2;
	protected override waits = false;
	protected override revive = [];
	override readonly refusals = { granny: 2, "hat>granny": 4 };
	protected override intro = [say(1)];
	config = itemTable("nan", {
		hat: right(),
		brush: right(undefined, undefined, { safeAfter: ["hat"] }),
		coat: right(undefined, undefined, { answerId: 0, needs: ["hat", "blind"], notYet: [3, 5] }),
		blind: does(hide("blind")),
		lid: does(hide("lid")),
	});
}

const open = () =>
	openTrial(Level9941, () =>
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
			lines: {
				1: ["granny", "他冷"],
				2: ["granny", "我不冷"],
				3: ["nan", "先戴帽子"],
				4: ["nan", "帽子是我的"],
				5: ["nan", "太暗了，先开窗"],
			},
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
		const [one, other] = ["granny", "anybody"].map((name) => play.node(`duihua/${name}`).ownWorldBox());
		expect(meets(one, other), "the wish can be read").toBe(false);
	}
	expect(levelOf<Level9941>(play).count, "he stands beside her").toBe(0);
	expect(offers.filter((line, i) => !line || line === offers[i - 1])).toEqual([]);

	await play.drag("Touch/coat", "granny");
	expect(said(), "his own line isn't for her").toEqual([["granny", "我不冷"]]);
	await play.wait(5);
	expect(said()).toEqual([wish]);
	await play.drag("Touch/hat", "granny");
	expect(said(), "somebody else points to the right idea").toContainEqual(["nan", "帽子是我的"]);
	await play.drag("Touch/coat", "nan");
	expect(said()).toContainEqual(["nan", "先戴帽子"]);
	await play.drag("Touch/hat", "nan");
	await play.drag("Touch/coat", "nan");
	expect(said(), "the hat is there, and something else is missing").toContainEqual(["nan", "太暗了，先开窗"]);
});

test("whoever is pressed by an empty hand says so, and a thing is spoken of, also when it is pulled at", async () => {
	play = await open();
	await play.untilOpen();
	await play.wait(3);
	const spoken = () =>
		said()
			.map(([, text]) => text)
			.filter((text) => text !== "他冷");
	const cases = [
		["nan", /空着手|光戳|手里/],
		["nv", /戳我|痒/],
		["dirt", /没反应|没动静|一动不动/],
	] as const;
	for (const [pressed, answer] of cases) {
		await play.tap(pressed);
		expect(spoken(), pressed).toEqual([expect.stringMatching(answer)]);
		await play.wait(6);
	}
	await play.swipe("dirt", "right");
	expect(spoken()).toEqual([expect.stringMatching(/没反应|没动静|一动不动/)]);
});

/** One thing lies in the tray, the other one in the scene. */
class Level9958 extends ItemTableFrame {
	protected override intro = [];
	config = itemTable("nan", { hat: right(), coat: right() });
}

test("once the tray is empty, nobody asks for a thing from there", async () => {
	play = await openTrial(Level9958, () =>
		itemScene(Level9958, {
			place: bareWall(),
			things: () => [person("nan", "man").at(-200, 0)],
			tray: {},
			items: { hat: { look, hint: "1" }, coat: { look, at: [200, 100], hint: "2" } },
			voices: { nan: "man" },
			lines: {},
		}),
	);
	for (const answer of [/空着手|光戳|手里/, /东西用完|瞧瞧四周/]) {
		await play.untilOpen();
		await play.wait(6);
		await play.tap("nan");
		expect(said().map(([, text]) => text)).toEqual([expect.stringMatching(answer)]);
		if (play.node("Touch/hat").active) await play.drag("Touch/hat", "nan");
	}
});

/** Words for a thing in vain, and for an empty hand on the lamp. */
class Level9956 extends ItemTableFrame {
	protected override intro = [];
	override readonly refusals = { ">": 1, ">lamp": 2, ">nan": 3 };
	protected override readonly trueUntil = { 2: "hat", 1: ["hat", 4] } as const;
	config = itemTable("nan", { hat: right(), "coat>nv": right() });
}

test("what is said of things in vain isn't said to an empty hand, which has words of its own", async () => {
	play = await openTrial(Level9956, () =>
		itemScene(Level9956, {
			place: bareWall(),
			things: () => [
				person("nan", "man").at(-200, 0),
				person("nv", "woman").at(0, 0),
				thing("lamp", look).at(200, -100),
				thing("", look).at(200, 200),
			],
			tray: {},
			items: { hat: { look, hint: "1" }, "coat>nv": { look, hint: "2" } },
			voices: { nan: "man" },
			lines: { 1: ["nan", "这个不行"], 2: ["nan", "灯坏了"], 3: ["nan", "我头冷"], 4: ["nan", "我有帽子了"] },
		}),
	);
	await play.untilOpen();
	const words = async () => {
		await play.wait(0.1);
		const heard = said().map(([, text]) => text);
		await play.wait(6);
		return heard;
	};
	await play.tap("lamp");
	expect(await words()).toEqual(["灯坏了"]);
	const nameless = levelOf(play)
		.node.descendants()
		.find(({ name, x, y }) => !name && x === 200 && y === 200);
	tap(nameless!);
	expect(await words()).toEqual([expect.not.stringContaining("这个不行")]);
	await play.drag("Touch/hat", "nv");
	expect(await words()).toEqual(["这个不行"]);
	await play.tap("nan");
	expect(await words()).toEqual(["我头冷"]);
	await play.drag("Touch/hat", "nan");
	await words();
	await play.tap("nan");
	expect(await words(), "he has his hat").toEqual([expect.not.stringContaining("我头冷")]);
	await play.tap("lamp");
	expect(await words(), "until then").toEqual([expect.not.stringContaining("灯坏了")]);
	await play.drag("Touch/coat", "nan");
	expect(await words(), "something else by now").toEqual(["我有帽子了"]);
});

/** One stands before the other, and he who wants the hat is far away. */
class Level9948 extends ItemTableFrame {
	override readonly refusals = { behind: 1, front: 2 };
	protected override intro = [];
	config = itemTable("nan", { hat: right() });
}

test("whoever is seen under the thing refuses it, also where the middle of somebody behind him is nearer", async () => {
	play = await openTrial(Level9948, () =>
		itemScene(Level9948, {
			place: bareWall(),
			things: () => [
				person("nan", "man").at(-280, 0),
				person("behind", "old-man").at(100, 0),
				person("front", "woman").at(160, 0),
			],
			tray: {},
			items: { hat: { look, hint: "1" } },
			voices: { behind: "man", front: "woman" },
			lines: { 1: ["behind", "我不要"], 2: ["front", "我也不要"] },
		}),
	);
	await play.untilOpen();
	drag(play.node("Touch/hat"), play.node("front").toWorld({ x: -36, y: 170 }));
	await play.wait(0.1);
	expect(said()).toEqual([["front", "我也不要"]]);
});

test("where there are many wishes, whoever lacks something names it at once, until he has it", async () => {
	play = await Play.open(4286);
	await play.untilOpen();
	const wishes: (string | undefined)[] = [];
	const ask = async () => {
		await play.tap("nan2");
		wishes.push(said().find(([name]) => name === "nan2")?.[1]);
		await play.drag("Touch/dao", "nan2");
		wishes.push(said().find(([name]) => name === "nan2")?.[1]);
	};
	await ask();
	await play.drag("Touch/xie", "nan2");
	await play.untilOpen();
	await ask();
	expect(new Set(wishes).size).toBe(2);
	expect(wishes).toEqual([wishes[0], wishes[0], wishes[2], wishes[2]]);
	expect(wishes).not.toContain(undefined);
});

test("nobody wishes for what another thing has been as good for", async () => {
	play = await Play.open(4286);
	await play.untilOpen();
	for (const item of ["qitou", "paizi2"]) {
		await play.drag(`Touch/${item}`, "nv3");
		await play.untilOpen();
	}
	await play.tap("nv3");
	expect(said().map(([name]) => name)).toContain("nv1");
});

test("where the place to drop things lies over an empty car, the mechanic says what it waits for", async () => {
	play = await Play.open(4084);
	await play.wait(9);
	const before = said().map(([name]) => name);
	await useTools(play, ["唐僧"], "car1");
	const speakers = said().map(([name]) => name);
	expect(speakers.filter((name) => !before.includes(name))).toEqual(["wang"]);
});

test("what smells goes first", async () => {
	play = await Play.open(4288);
	await play.untilOpen();
	await play.tap("bao");
	const found = () => levelOf<ItemTableFrame>(play).count;
	await play.drag("Touch/yifu", "nv");
	expect(found()).toBe(0);
	await play.drag("Touch/xiangshui", "nv");
	await play.untilOpen();
	await play.drag("Touch/yifu", "nv");
	expect(found()).toBe(2);
});

test("what has one use needs no other touch for it", async () => {
	play = await open();
	await play.untilOpen();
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

/** On a map that is larger than the screen something that loses lies half outside. */
class Level9942 extends ItemTableFrame {
	protected override intro = [];
	protected override waits = false;
	config = itemTable("nan", { hat: right(), bomb: losing() });
}

test("a finger that wants to see more takes nothing that the edge cuts off", async () => {
	play = await openTrial(Level9942, () =>
		itemScene(Level9942, {
			place: zoo({ width: 1500 }),
			things: () => [person("nan", "man").at(0, -100)],
			items: { hat: { look, at: [300, 0], hint: "1" }, bomb: { look, at: [385, 100] } },
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	const { y } = pointOf(play.node("bomb"));
	drag({ x: 740, y }, pointOf(play.node("nan")));
	expect([play.level.node.find("mask/map")!.x < 0, play.level.isDecided]).toEqual([true, false]);
	// Now it can be seen.
	drag(play.node("bomb"), play.node("nan"));
	expect(play.level.isDecided).toBe(true);
});

test("who wants one thing after the other asks until he has it, also after a wrong one", async () => {
	play = await Play.open(4226);
	await play.untilOpen();
	await play.drag("Touch/yaoshi", "men");
	await play.wait(12);
	const wish = said();
	expect(wish).toEqual([["men", expect.stringContaining("锁换了")]]);
	await play.drag("Touch/gou", "men");
	expect(said()).not.toEqual(wish);
	await play.wait(10);
	expect(said()).toEqual(wish);
});

/** She takes tea once her mouth is free. Two can't answer, a box can't, and a talking lamp can. */
class Level9943 extends ItemTableFrame {
	protected override total = 2;
	protected override intro = [];
	config = itemTable("mouth", {
		scarf: { ...right(), spineName: "nv" },
		tea: right(undefined, undefined, { needs: ["scarf"], notYet: 1 }),
		card: { ...does(say(2)), spineName: "lamp" },
		nail: { ...does(), spineName: "box" },
		drum: { ...does(), spineName: "frozen" },
	});
}

const openWithMutes = () =>
	openTrial(Level9943, () =>
		itemScene(Level9943, {
			place: bareWall(),
			things: () => [
				person("nv", "woman").at(0, 0),
				area("mouth", 0, 300, 120, 120),
				person("sleeper", "man", {}, { idle: sleep() }).at(-290, 0),
				unaware(person("frozen", "man").at(-150, -100)),
				thing("box", look).at(160, -200),
				moving("lamp", look).at(280, -200),
			],
			tray: {},
			items: {
				scarf: { look, hint: "1" },
				tea: { look: icon("teapot", 90), hint: "2" },
				card: { look },
				nail: { look },
				drum: { look: icon("drum", 90) },
			},
			voices: { nv: "woman", lamp: "man" },
			lines: { 1: ["nv", "先摘围巾"], 2: ["lamp", "谢谢"] },
		}),
	);

test("what comes too early is told so by its place, whoever is in it", async () => {
	play = await openWithMutes();
	await play.drag("Touch/tea", "mouth");
	expect(said()).toEqual([["nv", "先摘围巾"]]);
});

test.each([
	["drum", "sleeper", "nv"],
	["nail", "frozen", "nv"],
	["drum", "box", "nv"],
	["drum", "lamp", "lamp"],
])("the %s is offered to: %s; who answers: %s", async (gift, target, speaker) => {
	play = await openWithMutes();
	await play.drag(`Touch/${gift}`, target);
	const bubble = play.node("duihua").children.find(({ active }) => active);
	expect(bubble?.get(SpeechBubble)?.who?.name).toBe(speaker);
});

test("where nobody is in sight, one reads at the thing what has come of it", async () => {
	play = await openWithMutes();
	for (const name of ["nv", "sleeper", "frozen"]) play.node(name).active = false;
	await play.drag("Touch/drum", "box");
	expect(said()).toEqual([["anybody", expect.stringMatching(/^（.+）$/)]]);
});

/** The bomb would lose. Nobody has any use for a thing on the chest, which only stands there. */
class Level9949 extends ItemTableFrame {
	protected override intro = [];
	protected override waits = false;
	config = itemTable("nan", { hat: right(), scarf: right(), bomb: losing() });
}

test("what falls just beside its taker is his, unless it loses; what is put elsewhere is answered, and the second time helped", async () => {
	play = await openTrial(Level9949, () =>
		itemScene(Level9949, {
			place: bareWall(),
			things: () => [person("nan", "man").at(-200, 0), thing("chest", icon("package", 160)).at(240, 100)],
			tray: {},
			items: { hat: { look, hint: "戴帽子" }, scarf: { look, hint: "围围巾" }, bomb: { look } },
			voices: { nan: "man" },
			lines: {},
		}),
	);
	await play.untilOpen();
	const [nan, tray] = [play.node("nan"), play.node("tray").ownWorldBox()];
	nan.y += tray.y + tray.height + 30 - nan.ownWorldBox().y;
	const box = nan.ownWorldBox();
	drag(play.node("Touch/hat"), { x: nan.toWorld().x, y: tray.y + tray.height / 2 });
	expect(levelOf<Level9949>(play).count, "it has been put back").toBe(0);
	const beside = { x: box.x + box.width + 80, y: box.y + 200 };
	drag(play.node("Touch/bomb"), beside);
	expect(play.level.isDecided).toBe(false);
	drag(play.node("Touch/hat"), beside);
	expect(levelOf<Level9949>(play).count).toBe(1);

	await play.wait(5);
	const chest = play.node("chest");
	const { x, y } = chest.position;
	const spoken = () => said().some(([name]) => name === "anybody");
	chest.y = -330;
	drag(play.node("Touch/scarf"), { x: chest.toWorld().x, y: tray.y + tray.height + 40 });
	expect(spoken(), "it has been put back, nearly").toBe(false);
	chest.position = { x, y };
	await play.drag("Touch/scarf", "chest");
	expect(spoken()).toBe(true);
	await play.wait(5);
	await play.drag("Touch/scarf", "chest");
	expect(spoken(), "whoever tries again is answered again").toBe(true);
});

/** He wants a hat and a scarf; the first hat is one of many. */
class Level9953 extends ItemTableFrame {
	protected override intro = [say(1)];
	override readonly refusals = { "brick>nan": 3 };
	config = itemTable("nan", {
		"hat>nan": right(2, undefined, { stays: true }),
		"hat>nv": right(undefined, undefined, { stays: true }),
		scarf: right(),
		brick: { ...does(), spineName: "nv" },
		bomb: losing(undefined, undefined, { warns: 3 }),
		bell: { ...does(), spineName: "nv", safeAfter: ["scarf"], warns: 3 },
	});
}

const openWithHats = () =>
	openTrial(Level9953, () =>
		itemScene(Level9953, {
			place: bareWall(),
			things: () => [person("nan", "man").at(-150, 0), person("nv", "woman").at(190, 0)],
			tray: {},
			items: {
				"hat>nan": { look: "top-hat", hint: "1", says: "帽子？正好！" },
				"hat>nv": { hint: "2" },
				scarf: { look, hint: "3" },
				brick: { look },
				bomb: { look },
				bell: { look },
			},
			voices: { nan: "man" },
			lines: { 1: ["nan", "风这么大，头和脖子都要冻掉了，谁来帮帮我？"], 3: ["nan", "轻一点的！"] },
		}),
	);

test("who has had a thing asks for another one, until he takes nothing more", async () => {
	play = await openWithHats();
	const answer = async () => {
		await play.untilOpen();
		await play.drag("Touch/hat", "nan");
		return said().map(([, text]) => text);
	};
	await answer();
	for (let i = 0; i < 3; i++) expect(await answer()).toEqual([expect.stringContaining("换一样")]);
	await play.drag("Touch/scarf", "nan");
	for (let i = 0; i < 3; i++) expect(await answer()).toEqual([expect.not.stringContaining("换一样")]);
});

test("there is no warning of a thing that has become safe", async () => {
	play = await openWithHats();
	for (const [thing, somebody] of [
		["scarf", "nan"],
		["bell", "nv"],
	]) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, somebody);
	}
	expect(play.node("Touch/bell").active).toBe(false);
});

test("nobody loses by somebody behind the one to whom he holds a thing", async () => {
	play = await openWithHats();
	await play.untilOpen();
	const [nan, nv] = [play.node("nan"), play.node("nv")];
	nv.position = { x: nan.x + 100, y: nan.y };
	// His middle is nearer, but it's her face.
	const face = placesOf(nv).find((at) => isSeenAt(nan, at) && at.x < middleOf(nan).x + 45)!;
	const isLostAt = async (place: Node | Point) => {
		await play.wait(1);
		drag(play.node("Touch/bomb"), place);
		return play.level.isDecided;
	};
	expect(await isLostAt(face), "it is held to her").toBe(false);
	expect(await isLostAt(nan)).toBe(true);
});

test("after a refusal a wish stands there again, in a bubble that is large enough at once; an answer doesn't", async () => {
	play = await openWithHats();
	await play.untilOpen();
	await play.wait(2);
	const [wish] = said();
	await play.drag("Touch/brick", "nan");
	expect(said()).toEqual([["nan", "轻一点的！"]]);
	await play.until("the wish", () => said()[0]?.[1] === wish[1]);
	const bubble = play.node("duihua/nan");
	const words = bubble.getBeneath(Label)!;
	const lines = words.lines();
	expect(Math.max(...lines.map(({ width }) => width))).toBeLessThan(bubble.width);
	expect(lines.length * words.shownSize).toBeLessThan(bubble.height);

	await play.drag("Touch/hat", "nan");
	await play.untilOpen();
	expect(said()).toEqual([["nan", "帽子？正好！"]]);
	await play.drag("Touch/brick", "nan");
	expect(said()).toEqual([["nan", "轻一点的！"]]);
	await play.wait(4);
	expect(said()).toEqual([]);
});

test("a refusal is there for as long as it is read, though the answer before it goes meanwhile", async () => {
	play = await openWithHats();
	await play.untilOpen();
	await play.drag("Touch/hat", "nan");
	await play.untilOpen();
	for (let i = 0; i < 6; i++) {
		await play.drag("Touch/scarf", "nv");
		await play.wait(1.2);
		expect(said().map(([name]) => name)).toContain("anybody");
	}
});

test("of people who come one after the other each takes his words along", async () => {
	play = await Play.open(4002);
	await play.untilOpen();
	await play.drag("liulian", "lg1");
	await play.until("his words", () => said().some(([name]) => name === "qian"));
	expect(play.node("duihua/qian").get(SpeechBubble)?.who?.name).toBe("lg1");
	await play.untilOpen();
	expect(said()).toEqual([]);
});

/** One waits in line, and speaks from a place beside him. */
class Level9957 extends ItemTableFrame {
	protected override intro = [say(1)];
	override line = ["1"];
	config = itemTable("", { hat: right(), brick: right() });
}

test("the empty place from which a queue speaks refuses nothing: whoever stands beside it takes the thing", async () => {
	play = await openTrial(Level9957, () =>
		itemScene(Level9957, {
			place: bareWall(),
			things: () => [person("1", "man").at(0, 0), area("nv", 175, 150, 80, 80)],
			onto: ["1"],
			tray: {},
			items: { hat: { look, hint: "1" }, brick: { look, hint: "2" } },
			voices: { nv: "man" },
			lines: { 1: ["nv", "快点！"] },
		}),
	);
	await play.untilOpen();
	await play.drag("Touch/hat", "nv");
	expect(levelOf<Level9957>(play).count).toBe(1);
});

test("what comes to nothing is answered as often as it is tried, and doesn't count elsewhere", async () => {
	play = await Play.open(4233);
	await play.untilOpen();
	await play.wait(5);
	for (let i = 0; i < 3; i++) {
		await play.drag("Touch/dingzi", "wai_zuo");
		expect(said().map(([, text]) => text)).toContainEqual(expect.stringContaining("别往下扔"));
		await play.wait(5);
	}
	expect(levelOf<ItemTableFrame>(play).count).toBe(0);
});

test("what somebody says to a touch is no answer to a thing that he has no use for", async () => {
	play = await Play.open(4271);
	await play.untilOpen();
	const horse = play.node("ma");
	drag(play.node("Touch/hongshu"), horse.parent!.toWorld({ x: 45, y: -27 }));
	await play.wait(0.5);
	expect(said().map(([, text]) => text?.replace(/\n/g, ""))).toContain("马吃红薯？……跟在后面的可是我！");
});

test("what answers a later question is told to wait, not that it is wrong", async () => {
	play = await Play.open(8020);
	await play.wait(6);
	await play.untilOpen();
	await play.drag("sha_fa", "men");
	await play.wait(0.5);
	const said = play.level.node.descendants().flatMap((one) => (one.inPlay && one.get(Label)?.text) || []);
	expect(
		said.some((text) => /先别急|等一下|还差一步/.test(text)),
		said.join(" "),
	).toBe(true);
});
