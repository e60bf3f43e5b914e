import { afterEach, expect, test, vi } from "vitest";
import { Label, Skeleton } from "../../engine";
import { GameApp, STARTLED } from "../../game/scripts";
import type { DoorChoiceFrame } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import type { SpotTableFrame } from "../../game/scripts/frames/give/SpotTableFrame";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { popup } from "../support/game";
import { levelOf, Play } from "../support/play";
import { drag, lift, moveTo, pointOf, press, tap } from "../support/touch";
import { choose, chooseRight } from "./choosing";
import { passDoors } from "./doors";
import { give, giveInLine } from "./giving";
import { lost as offerWrenchThrice } from "./levels/4195";
import { parts as partsOfTheDummy } from "./levels/4202";
import { lost as giveBurger } from "./levels/4270";
import { asked, reply, replyRightly, replyUntil } from "./replying";

let play: Play;

afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

test("a lost turn of a door comes again, and its door stands while a hint or the menu is open", async () => {
	play = await Play.open(4136);
	const level = levelOf<DoorChoiceFrame>(play);
	const door = play.node("men").get(Skeleton)!;
	const countdown = play.node("Countdown").get(Label)!;
	await passDoors(play, 3);
	await play.until("the second mistake", () => level.errorCount === 2, 20);
	expect([level.count, door.paused]).toEqual([4, true]);
	await play.wait(0.5);
	expect(play.node("speedCut").opacity).toBe(0);
	await play.revive();
	expect([level.count, level.errorCount, door.paused]).toEqual([4, 1, false]);
	await play.wait(0.5);
	expect(play.node("speedCut").opacity).toBe(255);

	GameApp.eventManager.emit("puaseLevel");
	await play.wait(10);
	expect([level.count, door.paused]).toEqual([4, true]);
	GameApp.eventManager.emit("resumeLevel");
	await play.wait(1.5);
	GameApp.eventManager.emit("resumeLevel");
	expect([countdown.text, door.paused]).toEqual(["3", true]);
	await play.wait(2.5);
	expect([countdown.text, door.paused]).toEqual(["1", true]);
	await play.wait(1);
	expect([countdown.text, door.paused]).toEqual(["", false]);

	level.layerScript?.clickBackBtn();
	await play.wait(10);
	expect([level.count, door.paused]).toEqual([4, true]);
	popup("PausePopup")?.get(PausePopup)?.clickCloseBtn();
	await play.wait(1);
	expect(door.paused).toBe(true);
	await play.wait(2.5);
	expect([countdown.text, door.paused]).toEqual(["", false]);
});

test("after a wrong choice the same question is asked again", async () => {
	play = await Play.open(4166);
	const level = levelOf<SelectPanelFrame>(play);
	await chooseRight(play, 1);
	await choose(play, 0);
	await play.revive();
	await choose(play, 1);
	await play.until("the third question", () => level.count === 2);
	expect(play.results).toBe(1);
});

test("a patient of the plumber forgives all misses at once", async () => {
	play = await Play.open(4195);
	await offerWrenchThrice(play);
	await play.revive();
	expect(play.node("errLabel").get(Label)?.text).toBe("错误次数0/3");
});

test("whoever only watches is startled by a loss, and calm again when it is taken back", async () => {
	play = await Play.open(4270);
	const wife = play.node("nv").get(Skeleton)!;
	const calm = wife.skin;
	await giveBurger(play);
	expect(wife.skin.split(" ")).toContain(STARTLED);
	await play.revive();
	expect(wife.skin).toBe(calm);
});

test("a tray scrolls sideways, and keeps what nobody can use yet", async () => {
	play = await Play.open(4103);
	const list = play.node("propList");
	const start = list.x;
	const [first, second] = [pointOf(list.children[0]), pointOf(list.children[1])];
	drag(second, { x: second.x - 100, y: second.y + 20 });
	expect(list.x).toBeLessThan(start - 50);
	expect(play.node("胶带").active).toBe(false);

	drag(first, { x: first.x, y: first.y + 400 });
	tap(first);
	await play.wait(0.5);
	expect(list.children).toHaveLength(12);
});

test.each([8026, 8041])("after a wrong reply in level %i the same question is asked again", async (id) => {
	play = await Play.open(id);
	const texts = () => [1, 2, 3].map((i) => play.node(`btn_${i}/word`).get(Label)?.text);
	await replyUntil(play, 5);
	const fifth = texts();
	await reply(play, false);
	await play.revive();
	await asked(play, 5);
	expect(texts()).toEqual(fifth);
	const reported = vi.spyOn(GameApp.eventManager, "emit");
	await replyRightly(play, 8);
	await play.until("the win", () => play.results === 2, 20);
	const found = reported.mock.calls
		.filter(([name]) => name === "updateTipsArray")
		.map(([, answer]) => answer);
	expect(found).toEqual([5, 6, 7, 8]);
});

test("a spot can wait for another one by its name", async () => {
	play = await Play.open(4230);
	const level = levelOf<SpotTableFrame>(play);
	Object.assign(level.config[13], { safeAfter: ["7"] });
	await give(play, "1", "13");
	await play.revive();
	await give(play, "7", "13");
	await play.untilOpen();
	expect([level.count, level.isDecided]).toEqual([3, false]);
});

test("the shark comes back with every second chance, but not a ring that has been given", async () => {
	play = await Play.open(4232);
	const lying = () =>
		["yun", "yu1", "youyongquan", "youyongquanLose"].filter((name) => play.node(name).active);
	const loseAndGoOn = async (...keys: readonly string[]) => {
		const results = play.results + 1;
		await giveInLine(play, "", 1, ...keys);
		await play.until("the loss", () => play.results === results, 20);
		await play.revive();
		await play.untilOpen();
	};
	await loseAndGoOn("youyongquanLose");
	expect(lying()).toEqual(["yun", "yu1", "youyongquanLose"]);
	await give(play, "yun");
	await play.untilOpen();
	expect(lying()).toEqual(["youyongquan"]);
	await loseAndGoOn("qigan");
	expect(lying()).toEqual(["yun", "yu1", "youyongquanLose"]);
	await give(play, "yun");
	await loseAndGoOn("youyongquan", "qigan");
	expect(lying()).toEqual(["yun", "yu1"]);
});

test("what has come while a loss was shown is there for the next try", async () => {
	play = await Play.open(4202);
	await give(play, ...partsOfTheDummy, "shouji");
	await play.revive();
	await play.swipe("nvsheng", "down");
	await play.until("the win", () => play.results === 2, 30);
	await play.close();
	play = await Play.open(4296);
	// The dog jumps out of the hat, and before its meat is there a bird flies up.
	await give(play, "shaozi", "niao");
	await play.revive();
	await give(play, "rou");
});

test("who was held when time ran out stands among the others again", async () => {
	play = await Play.open(4179);
	const boy = play.node("boy");
	const [place, next] = [boy.position, boy.parent!.children[boy.siblingIndex + 1]];
	const at = pointOf(boy);
	press(at);
	moveTo(at, { x: at.x, y: at.y + 200 });
	await play.outcome(90);
	lift({ x: at.x, y: at.y + 200 });
	await play.revive();
	expect([boy.position, boy.parent!.children[boy.siblingIndex + 1]]).toEqual([place, next]);
});
