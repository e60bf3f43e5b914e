import { afterEach, describe, expect, test, vi } from "vitest";
import { bundles, clock, engine, type Handler, Node, program } from "../../engine";
import { Click, GameApp, MaskUtils, PlatformManager, TouchInputHandler } from "../../game/scripts";
import type { DoorChoiceFrame } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import type { SliceFrame } from "../../game/scripts/frames/move/SliceFrame";
import type { ToolkitFrame } from "../../game/scripts/frames/shared/ToolkitFrame";
import { goOn } from "../../game/scripts/screens/newStart";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { popup, run } from "../support/game";
import { levelOf, Play } from "../support/play";
import { drag, lift, moveTo, press, swipe, tap } from "../support/touch";
import { passDoors } from "./doors";
import { give, takerOf } from "./giving";

let play: Play;
const size = { width: engine.view.width, height: engine.view.height };

afterEach(() => {
	restoreNetwork();
	vi.restoreAllMocks();
	ui()?.clearAllPopups();
	return play.close();
});

const openPopups = () => ui()?.popupRoot.children.map(({ name }) => name);

let restoreNetwork = () => {};

/** Lets nothing of such a name be fetched until the network is restored. */
function cutNetwork(lost: RegExp): void {
	const { assetsManager } = GameApp;
	const { source } = bundles;
	bundles.source = async (name) => {
		if (lost.test(name)) throw new Error("no network");
		return source(name);
	};
	const load = assetsManager.loadUIPrefab.bind(assetsManager);
	const popups = vi.spyOn(assetsManager, "loadUIPrefab").mockImplementation((folder, name, done) => {
		if (lost.test(name)) clock.answer(() => done(undefined));
		else load(folder, name, done);
	});
	restoreNetwork = () => {
		bundles.source = source;
		popups.mockRestore();
	};
}

const video = () => vi.spyOn(PlatformManager.getInstance(), "showVideo");
const ui = () => GameApp.uiManager;

test("what is dropped while a loss is shown is not gone: the level can still be won", async () => {
	play = await Play.open(4251);
	await give(play, "shitou");
	for (const key of ["shengcai", "pinggai", "book"]) {
		drag(play.node(`Touch/${key}`), takerOf(play, key));
		await play.wait(0.3);
	}
	await play.revive();
	const { won } = await import("./levels/4251");
	await won(play);
	await play.until("the win", () => play.results === 2, 120);
});

test("a thing in the hand when a popup opens goes back, and does nothing beneath it", async () => {
	play = await Play.open(4251);
	await play.untilOpen();
	const item = play.node("Touch/pinggai");
	const home = item.position;
	press(item);
	moveTo(item, play.node("girl"));
	ui()?.showPopup("AddTimePopup");
	await run(0.2);
	lift(play.node("girl"));
	await run(0.2);
	expect([item.active, item.position]).toEqual([true, home]);
});

test("while a scene closes the input nothing below its sheet can be tapped, swiped or taken", async () => {
	play = await Play.open(4103);
	const heard = vi.fn();
	const low = new Node("low", 100, 100);
	low.setPosition(0, -560);
	play.level.node.addChild(low);
	low.add(Click).onTouchEndCallback = { call: heard } as unknown as Handler;
	low.add(TouchInputHandler).upCallbackOther = { call: heard } as unknown as Handler;
	play.level.node.child("Mask")!.active = true;
	tap(low);
	swipe(low, "up");
	expect(heard).not.toHaveBeenCalled();
	MaskUtils.getInstance().HideMask();
	tap(low);
	swipe(low, "up");
	expect(heard).toHaveBeenCalledTimes(2);
});

test("who has won while more time was offered can refuse it", async () => {
	play = await Play.open(4217);
	const panel = play.level.layerScript!;
	panel.time = 0.1;
	GameApp.eventManager.emit("isStartEventNotOnce");
	await play.until("the offer of more time", () => popup("AddTimePopup"));
	levelOf<ToolkitFrame>(play).winCall();
	expect(openPopups()).toEqual([]);
});

test("from the last move on the win is kept, and the panel sells nothing", async () => {
	play = await Play.open(4217);
	const stored = vi.spyOn(GameApp.dataManager, "upadteLevelData");
	const { won } = await import("./levels/4217");
	await won(play);
	await play.until("the decision", () => play.level.isDecided);
	expect(stored.mock.calls).toContainEqual([4217, 2]);
	const videos = video();
	for (const button of ["backBtn", "tipBtn", "addTimeBtn"]) {
		tap(play.node(button));
		await run(0.2);
	}
	expect([videos.mock.calls.length, openPopups()]).toEqual([0, []]);
});

describe("whoever leaves", () => {
	/** Goes home by the pause menu; tells whether the level is stored as won. */
	async function leave(): Promise<boolean> {
		const { configId } = play.level.levelConfig;
		for (const entry of GameApp.dataManager.configVo.levelData) if (entry.id === configId) entry.state = 1;
		await play.tap("backBtn");
		await play.until("the menu", () => popup("PausePopup"));
		popup("PausePopup")?.get(PausePopup)?.clickHomeBtn();
		await run(0.1);
		expect(play.level.valid).toBe(false);
		return GameApp.dataManager.getLevelData(configId) === 2;
	}

	const pickLastDoor = async () => {
		const { corr } = levelOf<DoorChoiceFrame>(play);
		await passDoors(play);
		expect(levelOf<DoorChoiceFrame>(play).count).toBe(corr.length - 1);
	};
	const chopEnough = async () => {
		await play.until("the knife", () => levelOf<SliceFrame>(play).isStart);
		for (let i = 0; i < 120; i++) levelOf<SliceFrame>(play).click();
	};

	test.each([
		["the last door has come through", 4127, pickLastDoor],
		["the knife has passed", 5008, chopEnough],
	] as const)("before %s hasn't won, though he has done all for it", async (_what, id, moves) => {
		play = await Play.open(id);
		await moves();
		expect([play.level.isDecided, await leave()]).toEqual([false, false]);
	});
});

test("the newest popup stays, and a hint whose video ends late opens nothing", async () => {
	play = await Play.open(4251);
	await play.untilOpen();
	const load = GameApp.assetsManager.loadUIPrefab.bind(GameApp.assetsManager);
	vi.spyOn(GameApp.assetsManager, "loadUIPrefab").mockImplementationOnce((folder, name, done) =>
		load(folder, name, (prefab) => play.level.after(0.5, () => done(prefab))),
	);
	ui()?.showPopup("PausePopup");
	ui()?.showPopup("ResultPopup", (shown) => shown.get(ResultPopup)?.init(play.level.levelConfig, true));
	await run(1);
	expect(ui()?.popupRoot.children.map(({ name }) => name)).toEqual(["ResultPopup"]);
});

test("a skip whose video ends when the level has been decided opens the next one, but doesn't go there", async () => {
	play = await Play.open(4217);
	const { levelConfig } = play.level;
	const next = GameApp.dataManager.getNextLevelConfig(levelConfig.configId)!;
	await bundles.fetch(`Level${next.configId}`);
	let watched = (_done: boolean) => {};
	video().mockImplementationOnce((_options, done) => {
		watched = done;
	});
	await play.tap("backBtn");
	await play.until("the menu", () => popup("PausePopup"));
	popup("PausePopup")?.get(PausePopup)?.clicJumBtn();
	// He hasn't waited for it, and has played on.
	popup("PausePopup")?.get(PausePopup)?.["close"]();
	levelOf<ToolkitFrame>(play).loseCall();
	await play.outcome();
	watched(true);
	await run(0.5);
	expect([ui()?.getCurUI()?.name, openPopups()]).toEqual(["Level4217", ["ResultPopup"]]);
	expect(GameApp.dataManager.getLevelData(next.configId)).toBeGreaterThan(0);
});

test("without a network the next level doesn't come, and the player stays where he is", async () => {
	play = await Play.open(4230);
	const { levelConfig } = play.level;
	const stops = vi.spyOn(GameApp.audioManager, "stopAllEffect");
	const toast = vi.spyOn(ui()!, "showToast");
	cutNetwork(/^Level\d/);
	video().mockImplementation((_options, done) => done(true));
	await play.tap("backBtn");
	await play.until("the menu", () => popup("PausePopup"));
	popup("PausePopup")?.get(PausePopup)?.clicJumBtn();
	await run(1);
	expect([ui()?.getCurUI()?.name, stops.mock.calls.length]).toEqual(["Level4230", 0]);

	ui()?.showPopup("ResultPopup", (shown) => shown.get(ResultPopup)?.init(levelConfig, true));
	await run(1);
	popup("ResultPopup")?.get(ResultPopup)?.clickNextBtn();
	await run(1);
	expect(openPopups()).toEqual(["ResultPopup"]);
	expect(toast.mock.calls.map(([text]) => text)).toEqual(Array(2).fill("网络开小差了，请稍后再试"));
});

test("a door waits for a hint, and goes on when the hint can't be fetched", async () => {
	play = await Play.open(4127);
	const level = levelOf<DoorChoiceFrame>(play);
	await passDoors(play, 1);
	cutNetwork(/^TipPopup/);
	level.layerScript?.showTipAdNode(false);
	await play.tap("tipBtn");
	expect(level.isPuaseLevel).toBe(true);
	await run(4);
	expect(level.isPuaseLevel).toBe(false);
});

test("a level that can't be fetched is asked for by a new start of the program, but never twice", async () => {
	play = await Play.open(4230);
	const toast = vi.spyOn(ui()!, "showToast");
	const restart = vi.spyOn(program, "restart").mockResolvedValue(true);
	cutNetwork(/^(Level\d|CollectUI|TipPopupC)/);
	ui()?.showPopup("TipPopupC");
	await run(0.2);
	expect([restart.mock.calls.length, toast.mock.calls.length], "a hint costs nobody his level").toEqual([
		0, 1,
	]);
	ui()?.showLevelUI("Level4217", () => {});
	await run(0.2);
	expect(ui()?.loadingMask.active).toBe(true);
	program.note = restart.mock.calls[0][0];
	ui()?.hideLoadingMask();
	goOn();
	await run(0.2);
	expect([restart.mock.calls.length, toast.mock.calls.length, ui()?.loadingMask.active]).toEqual([
		1,
		2,
		false,
	]);
});

test("a request that hangs closes the screen for 12 s, and its answer comes to nothing then", async () => {
	play = await Play.open(4230);
	const toast = vi.spyOn(ui()!, "showToast");
	let answer = () => {};
	vi.spyOn(GameApp.assetsManager, "loadUIPrefab").mockImplementationOnce((_folder, _name, done) => {
		answer = () => done({ name: "PausePopup" });
	});
	ui()?.showPopup("PausePopup");
	await run(11);
	expect([ui()?.loadingMask.active, toast.mock.calls.length]).toEqual([true, 0]);
	await run(2);
	expect([ui()?.loadingMask.active, toast.mock.calls.length]).toEqual([false, 1]);
	answer();
	await run(0.1);
	expect(openPopups()).toEqual([]);
});

test("a result that can't be fetched comes when the network is back", async () => {
	play = await Play.open(4217);
	cutNetwork(/^ResultPopup/);
	levelOf<ToolkitFrame>(play).winCall();
	await run(20);
	expect(openPopups()).toEqual([]);
	restoreNetwork();
	expect(await play.outcome()).toMatchObject({ won: true });
	await run(6);
	expect(play.results).toBe(1);
});

test("time that was bought while the clock ran out counts", async () => {
	play = await Play.open(4251);
	const panel = play.level.layerScript!;
	let watched = (_done: boolean) => {};
	video().mockImplementationOnce((_options, done) => {
		watched = done;
	});
	panel.clickAddTimeBtn();
	panel.time = 0.1;
	GameApp.eventManager.emit("isStartEventNotOnce");
	await play.until("the offer of more time", () => popup("AddTimePopup"));
	watched(true);
	await run(0.3);
	expect([popup("AddTimePopup") ?? null, panel.time > 50]).toEqual([null, true]);
	expect(engine.view).toMatchObject(size);
});
