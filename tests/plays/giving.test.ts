import { afterEach, expect, test, vi } from "vitest";
import { bareWall } from "../../content/kit/places";
import { box, picture } from "../../content/kit/shapes";
import { barScene } from "../../content/scene/barScene";
import { itemScene, slotAt } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { group } from "../../content/scene/thing";
import { type ComponentClass, Label, type Node, PageView, Skeleton } from "../../engine";
import { GameApp } from "../../game/scripts";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { PropBarFrame } from "../../game/scripts/frames/give/PropBarFrame";
import { TableState } from "../../game/scripts/frames/give/TableState";
import { ToolTrayFrame, toolTable } from "../../game/scripts/frames/give/ToolTrayFrame";
import { type Cues, moveTo, run, say } from "../../game/scripts/frames/shared/cues";
import { levelOf, Play } from "../support/play";
import { drag, pointOf, tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { useTools } from "./tools";

let play: Play;
afterEach(() => {
	GameApp.dataManager.isAiPlay = false;
	vi.restoreAllMocks();
	return play.close();
});

const look = picture("look", 60, 60, () => box(0, 0, 60, 60, "#ffffff"));
const people = (...names: string[]) => names.map((name, i) => person(name, "man").at(-200 + 200 * i, 0));

/** Shoes that come in two, a letter that needs them, a phone that is for one of two people, and a stone. */
class Level9911 extends ItemTableFrame {
	protected override total = 4;
	protected override intro = [];
	protected override revive = [];
	protected override closing = [];
	override readonly slots = "shelf";
	asked = 0;
	config = itemTable("nan", {
		left: right(undefined, undefined, { answerId: 1 }),
		right: right(undefined, undefined, { answerId: 1 }),
		letter: right(2, "idle", { answerId: 2, reply: 3, needs: ["left", "right"] }),
		phone: right(undefined, undefined, { answerId: 3, appears: ["left"] }),
		key: right(undefined, undefined, { answerId: 4, safeAfter: 3, early: [say(2)] }),
		stone: losing(),
	});

	override getAnswerId(row: string, taker: Node | null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		return row === "phone" && taker?.name === "nv" ? { ...entry, isLose: true } : entry;
	}

	protected override between(): Cues {
		return [run(() => this.asked++)];
	}
}

test("a table says what an item needs, what belongs together, who must not get it and what comes too early", async () => {
	const item = { look };
	play = await openTrial(Level9911, () =>
		itemScene(Level9911, {
			place: bareWall(),
			things: () => [people("nan", "nv"), group("shelf", slotAt(0, 300), slotAt(80, 300), slotAt(160, 300))],
			tray: {},
			items: {
				left: item,
				right: item,
				letter: {
					look,
					hint: "信",
					says: [
						["nan", "一封信！"],
						["nv", "给我看看。"],
					],
				},
				phone: { look, onto: ["nan", "nv"] },
				key: item,
				stone: item,
			},
			voices: { nan: "man", nv: "woman" },
			lines: {},
		}),
	);
	const level = levelOf<Level9911>(play);
	const give = async (key: string, taker = "nan") => {
		await play.untilOpen();
		await play.drag(`Touch/${key}`, taker);
	};
	const shown = () => play.node("shelf").children.filter(({ active }) => active).length;

	await give("letter");
	expect([level.count, play.node("Touch/letter").active], "nobody wants the letter yet").toEqual([0, true]);
	const heard = vi.spyOn(GameApp.audioManager, "playEffect");
	await give("left");
	expect(heard, "half of an answer is right, too").toHaveBeenCalledWith("yes");
	await give("letter");
	expect([level.count, shown()]).toEqual([0, 0]);
	await give("right");
	await give("letter");
	await play.untilOpen();
	expect([level.count, shown(), level.asked]).toEqual([2, 2, 2]);

	const place = play.node("Touch/phone").position;
	await give("phone", "nv");
	expect(shown()).toBe(3);
	await play.revive();
	expect([level.count, shown(), play.node("Touch/phone").active]).toEqual([2, 2, true]);
	expect(play.node("Touch/phone").position, "it lies where it was taken").toEqual(place);
	await give("key");
	await play.until("the loss", () => play.results === 2);
	expect(level.count).toBe(2);
});

/** A guest who is brought three things in their order. */
class Level9912 extends PropBarFrame {
	protected override total = 3;
	protected override intro = [];
	protected override revive = [];
	override readonly inOrder = true;
	override readonly misses = 3;
	config = {
		1: { iconName: "茶", answerId: 1, spineName: "nan" },
		2: { iconName: "糖", answerId: 2, spineName: "nan" },
		3: { iconName: "勺", answerId: 3, spineName: "nan" },
	};
}

/** She has a purse in her hand that he shall get. */
class Level9916 extends ItemTableFrame {
	protected override total = 2;
	protected override intro = [moveTo("nv", 0.1, { x: 120, y: 90 })];
	config = itemTable("nan", {
		purse: right(undefined, undefined, { from: { figure: "nv", wears: "purse" } }),
		stone: right(),
	});
}

test("what somebody holds is taken where it is seen, wherever he goes", async () => {
	const [nan, nv] = [
		person("nan", "man").at(-200, 0),
		person("nv", "woman", {}, {}, { purse: { holds: look } }),
	];
	play = await openTrial(Level9916, () =>
		itemScene(Level9916, {
			place: bareWall(),
			things: () => [nan, nv],
			tray: {},
			items: { purse: { look }, stone: { look } },
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	await play.wait(0.5);
	const figure = play.node("nv").get(Skeleton);
	const seen = figure?.posed().find(({ picture }) => picture === look);
	drag(play.node("nv").toWorld(seen), play.node("nan"));
	await play.wait(0.5);
	expect(levelOf<Level9916>(play).count).toBe(1);
});

test("a bar whose items have an order takes the next one alone, shows it as a hint, and forgives one miss too many", async () => {
	play = await openTrial(Level9912, () => ({
		row: { tipType: "D" },
		...barScene(Level9912, {
			place: bareWall(),
			things: people("nan"),
			items: { 1: { look }, 2: { look }, 3: { look } },
			voices: {},
			lines: {},
		}),
	}));
	const level = levelOf<Level9912>(play);
	const misses = () => play.node("errLabel").get(Label)?.text;
	const ringed = () => play.node("propList").children.filter((slot) => slot.child("circle"));

	await useTools(play, ["糖"], "nan");
	expect([misses(), level.count]).toEqual(["错误次数1/3", 0]);
	expect(play.node("errorPill").inPlay).toBe(true);
	expect(level.layerScript?.isStart, "a touch of the bar starts the clock").toBe(true);
	await useTools(play, ["茶"], "nan");
	await play.untilOpen();
	expect([level.count, play.results], "the hint style has no rows to count").toEqual([1, 0]);
	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.2);
	expect(ringed().map((slot) => slot.child("name")?.get(Label)?.text)).toEqual(["糖"]);

	await useTools(play, ["勺", "勺"], "nan");
	await play.revive();
	expect(misses()).toBe("错误次数2/3");
	await useTools(play, ["勺"], "nan");
	await play.until("the next loss", () => play.results === 2);
	await play.revive();
	await useTools(play, ["糖", "勺"], "nan");
	await play.until("the win", () => play.results === 3);
});

/** A needle that must wait for the tweezers. */
class Level9913 extends ToolTrayFrame {
	protected override total = 2;
	protected override intro = [];
	protected override revive: Cues | null = [];
	config = toolTable({ 针: { answerId: 2, safeAfter: ["镊子"] }, 镊子: { answerId: 1 } });
}

/** Here nobody takes it earlier. */
class Level9923 extends Level9913 {
	override config = toolTable({ 针: { answerId: 2, needs: ["镊子"] }, 镊子: { answerId: 1 } });
}

const tools = (type: ComponentClass<Level9913>) =>
	barScene(type, {
		place: bareWall(),
		things: people("jiao"),
		onto: "jiao",
		items: { 针: { look, hint: "针" }, 镊子: { look, hint: "镊子" } },
		voices: {},
		lines: {},
	});

test("what is enough in itself answers for all that could have been given instead", () => {
	const rope = right(undefined, undefined, { answerId: 1 });
	const state = new TableState({ rope, "rope>nv": { ...rope, either: true } });
	state.given.add("rope>nv");
	expect(state.isWhole(1)).toBe(true);
});

test("a tool that was used too early lies in the tray again after a revive, and not before", async () => {
	play = await openTrial(Level9913, () => tools(Level9913));
	const seen = () => play.node("propList").children.filter(({ opacity }) => opacity).length;
	await useTools(play, ["针"]);
	expect(seen()).toBe(1);
	await play.revive();
	expect(seen()).toBe(2);
	await useTools(play, ["镊子", "针"]);
	await play.until("the win", () => play.results === 2);
	expect(play.errors).toEqual([]);
});

test("a tool that flies back into the tray isn't used on its way, however the slot is tapped", async () => {
	play = await openTrial(Level9913, () => tools(Level9913));
	const slot = play.node("propList").children.find((one) => one.child("name")?.get(Label)?.text === "镊子")!;
	const { x, y } = pointOf(play.node("jiao"));
	for (const moment of [0.03, 0.06, 0.1, 0.15]) {
		drag(slot, { x, y: y + 500 });
		await play.wait(moment);
		tap(slot);
		expect([slot.valid, levelOf<Level9913>(play).count], `after ${moment} s`).toEqual([true, 0]);
	}
});

test("a tray of tools plays by itself, however often it takes the wrong one", async () => {
	GameApp.dataManager.isAiPlay = true;
	play = await openTrial(Level9923, () => tools(Level9923));
	await play.until("the end", () => play.results === 1, 200);
	expect(await play.outcome()).toMatchObject({ won: true });
});

/** Two cars on two pages: each needs a part from one bar and then a driver from the other. */
class Level9914 extends PropBarFrame {
	protected override total = 2;
	protected override intro = [];
	protected override waits = false;
	protected override shuffled = false;
	override readonly misses = "heard";
	config = {
		wheel: { iconName: "轮子", answerId: 1, spineName: "red" },
		cat: { iconName: "猫", answerId: 1, spineName: "red", bar: 2 as const, needs: ["wheel"] },
		horn: { iconName: "喇叭", answerId: 2, spineName: "blue" },
		dog: { iconName: "狗", answerId: 2, spineName: "blue", bar: 2 as const, needs: ["horn"] },
	};
}

test("things come out of two bars, and the page turns when somebody has everything", async () => {
	play = await openTrial(Level9914, () => ({
		...barScene(Level9914, {
			place: bareWall(),
			things: [],
			pages: [people("red"), people("blue")],
			items: { wheel: { look, hint: "红" }, cat: { look }, horn: { look, hint: "蓝" }, dog: { look } },
			voices: {},
			lines: {},
		}),
	}));
	const level = levelOf<Level9914>(play);
	const page = () => play.node("PageView").get(PageView)?.current;
	const { ziMu } = level.layerScript!;
	ziMu.active = true;
	const upper = play.node("propScrollView2").ownWorldBox();
	expect(ziMu.worldBox().y, "subtitles stand above the bars").toBeGreaterThan(upper.y + upper.height);
	await useTools(play, ["猫"], "red");
	expect(level.count).toBe(0);
	await useTools(play, ["轮子"], "red");
	expect(page()).toBe(0);
	await useTools(play, ["猫"], "red");
	await play.until("the next page", () => page() === 1);
	await useTools(play, ["喇叭", "狗"], "blue");
	expect(await play.outcome()).toMatchObject({ won: true });
	expect(play.errors).toEqual([]);
});

test.each([
	["a line whoever stands in front", 4232, "Touch/qiqiu", "5", "1"],
	["a crowd whoever it is offered to", 4015, "lvti", "ss5", "ss5"],
] as const)("in %s gets a thing and goes, and the others stay", async (_, id, thing, onto, goes) => {
	play = await Play.open(id);
	const { line } = levelOf<ItemTableFrame>(play);
	await play.untilOpen();
	await play.drag(thing, onto);
	await play.untilOpen();
	await play.wait(5);
	expect(line.filter((name) => !play.node(name).active)).toEqual([goes]);
});
