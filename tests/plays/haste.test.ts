import { afterEach, expect, test, vi } from "vitest";
import { bundles, engine } from "../../engine";
import { GameApp, PlatformManager } from "../../game/scripts";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { popup, run } from "../support/game";
import { Play } from "../support/play";
import { drag, lift, moveTo, press, tap } from "../support/touch";
import { give, takerOf } from "./giving";

let play: Play;
const size = { width: engine.view.width, height: engine.view.height };

afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

const video = () => vi.spyOn(PlatformManager.getInstance(), "showVideo");
const ui = () => GameApp.uiManager;

async function revive(): Promise<void> {
	expect(await play.outcome()).toMatchObject({ won: false, canRevive: true });
	await play.wait(0.5);
	video().mockImplementationOnce((_options, done) => done(true));
	popup("ResultPopup")?.get(ResultPopup)?.clickResurgenceBtn();
	await play.wait(0.2);
}

test("what is dropped while a loss is shown is not gone: the level can still be won", async () => {
	play = await Play.open(4251);
	await give(play, "shitou");
	for (const key of ["shengcai", "pinggai", "book"]) {
		drag(play.node(`Touch/${key}`), takerOf(play, key));
		await play.wait(0.3);
	}
	await revive();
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
	ui()?.clearAllPopups();
});

test("from the last move on the win is kept, and the panel sells nothing", async () => {
	play = await Play.open(4217);
	const stored = vi.spyOn(GameApp.dataManager, "upadteLevelData");
	const { won } = await import("./levels/4217");
	await won(play);
	await play.until("the decision", () => play.level.isDecided);
	expect(stored.mock.calls).toContainEqual([4217, 2]);
	const videos = video();
	const panel = play.level.layerScript!;
	for (const button of [panel.node.child("backBtn"), panel.tipAdNode.parent]) if (button) tap(button);
	panel.clickAddTimeBtn();
	await run(0.5);
	expect([videos.mock.calls.length, ui()?.popupRoot.children.map(({ name }) => name)]).toEqual([0, []]);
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

test("a next level that doesn't come leaves the player where he is", async () => {
	play = await Play.open(4217);
	const { levelConfig } = play.level;
	ui()?.showPopup("PausePopup", (shown) => shown.get(PausePopup)?.init(levelConfig));
	await run(0.5);
	const stops = vi.spyOn(GameApp.audioManager, "stopAllEffect");
	const { source } = bundles;
	bundles.source = async (name) => {
		if (/^Level\d/.test(name)) throw new Error("no network");
		return source(name);
	};
	const toast = vi.spyOn(ui()!, "showToast");
	ui()?.clearAllPopups();
	ui()?.showPopup("ResultPopup", (shown) => shown.get(ResultPopup)?.init(levelConfig, true));
	await run(1);
	popup("ResultPopup")?.get(ResultPopup)?.clickNextBtn();
	await run(1);
	bundles.source = source;
	expect([popup("ResultPopup")?.valid, stops.mock.calls.length]).toEqual([true, 0]);
	expect(toast).toHaveBeenCalledWith("网络开小差了，请稍后再试");
	play.errors.length = 0;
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
