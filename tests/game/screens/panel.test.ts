/*
 * Checks the level panel's clock, its count of finds and the hint styles A to F. Each test opens a
 * fresh panel, then drives it as a level would, by events sent through the event manager, or as a
 * player would, by taps on the hint button and in popups. Time passes only through the awaited
 * runs, so the clock can be compared with exact spans. The count of videos tells whether a hint
 * was paid for or shown again for nothing.
 */
import { expect, test, vi } from "vitest";
import { Button, clock, Label, type Node } from "../../../engine";
import { GameApp } from "../../../game/scripts";
import { PlatformConfig } from "../../../game/scripts/platform/PlatformConfig";
import { PlatformManager } from "../../../game/scripts/platform/PlatformManager";
import type { layer } from "../../../game/scripts/screens/layer";
import { popup, run, until } from "../../support/game";
import { openPanel, STEPS } from "../../support/panel";
import { tap } from "../../support/touch";
import { install } from "../platform/fakeHost";

/**
 * Typed as the manager's own emit, so event names and their arguments are checked by the compiler.
 * The manager is looked up at each call and not when the module loads.
 */
const say: typeof GameApp.eventManager.emit = (name, ...values) => GameApp.eventManager.emit(name, ...values);
const ui = () => GameApp.uiManager;
/** The hint button. */
const tipButton = (panel: layer) => panel.tipAdNode.parent as Node;
/**
 * Gives undefined when the popup isn't open, so a comparison with a text also proves that the
 * popup is there.
 */
const textOf = (popupName: string, node: string) =>
	popup(popupName)
		?.descendants()
		.find((one) => one.name === node)
		?.get(Label)?.text;

test("the clock waits for the first touch, stands still under a popup and stops when the level says so", async () => {
	const { panel } = await openPanel({ time: 30 });
	expect(panel.time).toBe(30);
	say("isStartEvent");
	await run(1);
	expect(panel.time).toBeCloseTo(29, 1);

	tap(panel.node.child("backBtn") as Node);
	await until("the pause popup", () => popup("PausePopup"));
	// Read only once the popup is there, because the clock still runs while it loads.
	const held = panel.time;
	await run(1);
	expect(panel.time).toBe(held);
	ui()?.clearAllPopups();
	await run(0.5);
	expect(panel.time).toBeCloseTo(held - 0.5, 1);

	say("stopTime");
	const stopped = panel.time;
	// After a stop the ordinary start event has no effect any more; only the "NotOnce" one sets
	// the clock going again.
	say("isStartEvent");
	await run(0.5);
	expect(panel.time).toBe(stopped);
	say("isStartEventNotOnce");
	await run(0.5);
	expect(panel.time).toBeLessThan(stopped);
});

test("a clock that has run out offers more time once, and goes on with it", async () => {
	const { panel } = await openPanel({ time: 2 });
	say("isStartEvent");
	await run(2.5);
	expect(panel.timeLabel.text).toBe("0s");
	// A list of exactly one name: the popup must be there and must not have been opened a second
	// time while the clock stood at zero.
	expect(ui()?.popupRoot.children.map(({ name }) => name)).toEqual(["AddTimePopup"]);
	expect(textOf("AddTimePopup", "timelabel")).toBe("62");
	await run(0.3);
	tap(popup("AddTimePopup")?.find("pop_bd/btn1") as Node);
	// Half a second passes after the tap, so of the 62 seconds offered a little less than 62 and
	// more than 61 must be left.
	await run(0.5);
	expect(ui()?.hasPopup()).toBe(false);
	expect(panel.time).toBeGreaterThan(61);
	expect(panel.time).toBeLessThan(62);
});

test("the clock stands while a host plays the hint's video, and still runs out afterwards", async () => {
	const { panel } = await openPanel({ time: 3, tipType: "C" });
	vi.spyOn(PlatformConfig, "isDebug", "get").mockReturnValue(false);
	vi.spyOn(PlatformConfig.vivo, "videoId", "get").mockReturnValue("unit");
	const host = install("vivo");
	// Takes the host's globals away again once its adapter exists. From here on only the adapter
	// is used, through the spy below.
	vi.unstubAllGlobals();
	// Hands the video to the host's adapter, which doesn't answer by itself: the video lasts until
	// the test sends "close".
	vi.spyOn(PlatformManager.getInstance(), "showVideo").mockImplementation((options, done) =>
		host.adapter.showVideo(options, done),
	);
	say("isStartEvent");
	await run(1);
	tap(tipButton(panel));
	// Far longer than the 3 seconds of the level, so a clock that ran on behind the video would be
	// out by now.
	await run(30);
	host.advert("createRewardedVideoAd").tell("close", { isEnded: true });
	await run(0.5);
	expect(ui()?.popupRoot.children.map(({ name }) => name)).toEqual(["TipPopupC"]);
	// One second was played before the video, which leaves 2; the margin of 0.2 covers the moments
	// around the tap and the popup.
	expect(panel.time).toBeGreaterThan(1.8);
	ui()?.clearAllPopups();
	await run(2.5);
	expect(popup("AddTimePopup")).toBeTruthy();
});

test("a level whose time is up asks for more until it gets some, also when its popup was replaced or can't be had", async () => {
	const { panel } = await openPanel({ time: 1 });
	say("isStartEvent");
	await run(1.5);
	// Replaces the offer of more time before the player has answered it, so the level is still at
	// zero.
	ui()?.showPopup("PausePopup");
	await until("another popup", () => popup("PausePopup"));
	expect(popup("AddTimePopup")).toBeNull();
	// Only the next load fails, which is the one for the offer that the panel makes again. The
	// answer comes through the clock, as a real load would, and not inside the call.
	vi.spyOn(GameApp.assetsManager, "loadUIPrefab").mockImplementationOnce((_folder, _name, done) =>
		clock.answer(() => done(undefined)),
	);
	ui()?.clearAllPopups();
	await run(0.5);
	// With no popup to ask in, the time is added without asking: about a minute, less the half
	// second that has run.
	expect([panel.time > 59, ui()?.hasPopup()]).toEqual([true, false]);
	// Brings the clock to its end a second time. This load is no longer replaced, so the offer
	// appears as usual.
	panel.time = 0.1;
	await run(0.5);
	expect(popup("AddTimePopup")).toBeTruthy();
});

test.each([
	{ isWon: false, clock: "stands: the move may be taken back", left: "1s" },
	{ isWon: true, clock: "runs on until the result, and asks for nothing", left: "0s" },
])("once a level is decided the clock $clock", async ({ isWon, left }) => {
	// The level has a single second and 1.5 are run. Undecided, it would end in an offer of more
	// time. A lost move keeps the clock at 1s even through "reduceTime", while a won level runs
	// down to 0s without a popup.
	const { panel, level } = await openPanel({ time: 1 });
	say("isStartEvent");
	Object.assign(level, { isDecided: true, isWon });
	await run(1.5);
	say("reduceTime");
	await run(0.5);
	expect([panel.timeLabel.text, ui()?.hasPopup()]).toEqual([left, false]);
});

test.each([
	{ time: 30, mistakes: 2, left: "20s", popups: 0 },
	{ time: 5, mistakes: 1, left: "0s", popups: 1 },
	{ time: 8, mistakes: 3, left: "0s", popups: 1 },
	{ time: 0, mistakes: 1, left: "", popups: 0 },
])("$mistakes mistakes in $time seconds leave $left", async ({ time, mistakes, left, popups }) => {
	const { panel } = await openPanel({ time });
	// The clock hasn't been started, so only the mistakes take time: 5 seconds each, as 30 - 2 * 5
	// = 20 shows. With 8 seconds and three mistakes the rest stops at 0 and still brings one
	// popup, not one for each mistake.
	for (let i = 0; i < mistakes; i++) say("reduceTime");
	await run(0.5);
	expect(panel.timeLabel.text).toBe(left);
	// A level with a time of 0 has no clock: its label stays empty and the node around it is
	// hidden.
	expect(panel.timeLabel.node.parent?.active).toBe(time > 0);
	expect(ui()?.popupRoot.children.length).toBe(popups);
});

test.each([
	{ total: 10, steps: [undefined, undefined, -1, 3], shown: "4/10" },
	{ total: 2, steps: [1, 1, 1], shown: "3/2" },
	{ total: 0, steps: [undefined], shown: null },
])("finds are counted: $shown", async ({ total, steps, shown }) => {
	const { panel } = await openPanel({}, { total });
	// A step without a number counts as one, and a negative one takes finds back: 1 + 1 - 1 + 3 =
	// 4. The count isn't held at the total, so three finds of two read 3/2, and a total of 0 hides
	// the bar.
	for (const step of steps) say("showProgress", step);
	expect(panel.progressBar.node.active).toBe(shown !== null);
	// Strips the rich text tags, so that the colours of the label don't matter here.
	if (shown) expect(panel.progressLabel.text.replace(/<[^>]+>/g, "")).toBe(shown);
});

test("steps are marked by their ids, as numbers or texts, and only the right ones must be done", async () => {
	const { panel } = await openPanel({ tipType: "C" }, { total: 3 });
	// The id 99 belongs to no step and is passed over, while the text "1" counts like the number.
	// That leaves two right answers of three.
	for (const id of ["1", 99, 3]) say("updateTipsArray", id);
	expect([panel.getRightAnswerCount(), panel.checkAllAnswerRight(), panel.curCount]).toEqual([2, false, 2]);
	// Step 2 isn't among the right ones, so the steps 1, 3 and 4 are enough, and only these three
	// appear in the list of hints.
	say("updateTipsArray", 4);
	expect(panel.checkAllAnswerRight()).toBe(true);
	expect(panel.getAllTipContent()).toBe("1.开门\n3.坐下\n4.喝茶\n");
});

test.each(["C", "D", "E", "F"] as const)(
	"style %s sells a hint for a free one, then for a video, and shows it again for nothing",
	async (tipType) => {
		const { panel, videos } = await openPanel({ tipType }, { freeHints: 1 });
		// Style D opens no popup but sends an event, so its showings are counted here.
		let shownByLevel = 0;
		const show = () => shownByLevel++;
		GameApp.eventManager.on("ShowDTips", show, panel);
		// For style D the result is the running count of showings, for the others 1 or 0 for this
		// press alone. A second 1 therefore means "nothing new" for D, but "shown again" for C, E
		// and F.
		const press = async () => {
			tap(tipButton(panel));
			await run(0.3);
			const shown = tipType === "D" ? shownByLevel : popup(`TipPopup${tipType}`) ? 1 : 0;
			ui()?.clearAllPopups();
			return shown;
		};
		expect(panel.red_bd.active).toBe(true);
		expect(await press()).toBe(1);
		// The free hint is used up and its red mark gone, without a video.
		expect([GameApp.dataManager.isTipRoll, panel.red_bd.active, videos()]).toEqual([0, false, 0]);
		if (tipType === "D") {
			// Grey until the level has more to show.
			expect(await press()).toBe(1);
			say("updateTipsArray");
			expect(await press()).toBe(2);
		} else {
			expect(await press()).toBe(1);
			expect(videos()).toBe(0);
			// Marks the first step as done, so the hint already bought is spent and the next press
			// has to be paid for with a video.
			say("updateTipsArray", STEPS[0].id);
			expect(await press()).toBe(1);
		}
		expect(videos()).toBe(1);
		GameApp.eventManager.off("ShowDTips", show, panel);
	},
);

test("a refused video gives nothing, and a level that has paused for it goes on", async () => {
	const { panel } = await openPanel({ tipType: "C" }, { watched: false });
	// Both names go into one list, so the order is checked too: the pause must come before the
	// resumption.
	const heard: string[] = [];
	for (const name of ["puaseLevel", "resumeLevel"] as const)
		GameApp.eventManager.on(name, () => heard.push(name), panel);
	tap(tipButton(panel));
	await run(0.3);
	expect(heard).toEqual(["puaseLevel", "resumeLevel"]);
	expect([ui()?.hasPopup(), panel.tipAdNode.active]).toEqual([false, true]);
	// The listeners were written in place and no reference to them was kept, so they are removed
	// by event name.
	for (const name of ["puaseLevel", "resumeLevel"] as const) GameApp.eventManager.remove(name);
});

test("style C follows the step, and warns after a wrong one", async () => {
	const { panel, level } = await openPanel({ tipType: "C" });
	const hint = async () => {
		tap(tipButton(panel));
		await run(0.3);
		const text = textOf("TipPopupC", "tipLabel");
		ui()?.clearAllPopups();
		return text;
	};
	expect(await hint()).toBe("开门");
	say("updateTipsArray", 1);
	// Step 2 is a wrong one, so the next hint is the warning and not a step.
	say("updateTipsArray", 2);
	expect(await hint()).toBe(GameApp.appConst.ERROR_CONTENT);
	panel.showTipAdNode();
	// From here the level itself says which step it is at. The index counts from 0, so 3 is the
	// fourth step.
	level.isStepAnswer = true;
	level.stepIndex = 3;
	expect(await hint()).toBe("喝茶");
	say("updateTipsArray", 3);
	say("updateTipsArray", 4);
	// All right steps are done, so there is nothing left to sell and the button can't be pressed.
	expect(tipButton(panel).get(Button)?.interactable).toBe(false);
});

test("each step's hint costs something, also after a step that the level has passed over", async () => {
	const { panel, level, videos } = await openPanel({ tipType: "C" });
	level.isStepAnswer = true;
	const costs = async () => {
		// The videos are counted before and after, so each call tells the price of this press
		// alone.
		const before = videos();
		tap(tipButton(panel));
		await run(0.3);
		ui()?.clearAllPopups();
		return videos() - before;
	};
	expect(await costs()).toBe(1);
	// A wrong pick: the level goes on without that step.
	level.stepIndex = 2;
	// The step has changed, but the hint that was paid for hasn't been used up: the index alone
	// makes nothing payable.
	expect(await costs()).toBe(0);
	// Marking the step as done uses up the hint, so the next one costs a video again.
	say("updateTipsArray", STEPS[2].id);
	level.stepIndex = 3;
	expect(await costs()).toBe(1);
});

test("a hint that was paid for is shown for nothing when its popup didn't come", async () => {
	const { panel, videos } = await openPanel({ tipType: "C" });
	// The first popup fails to load after its video was watched; later loads work as usual.
	vi.spyOn(GameApp.assetsManager, "loadUIPrefab").mockImplementationOnce((_folder, _name, done) =>
		clock.answer(() => done(undefined)),
	);
	// The first press pays and shows nothing, the second shows the hint. One video in all proves
	// that the payment was remembered.
	for (const text of [undefined, "开门"]) {
		tap(tipButton(panel));
		await run(0.3);
		expect(popup("TipPopupC") ? textOf("TipPopupC", "tipLabel") : undefined).toBe(text);
	}
	expect(videos()).toBe(1);
});

test("style A sells the next step, then the whole list", async () => {
	const { panel, videos } = await openPanel({ tipType: "A" });
	tap(tipButton(panel));
	await until("the hints", () => popup("TipPopupA"));
	await run(0.3);
	const press = async (name: string) => {
		tap(popup("TipPopupA")?.find(`pop_bd/buttons/${name}`) as Node);
		await run(0.2);
	};
	// The whole list isn't for sale before the next step has been bought, so this press must start
	// no video.
	await press("answerBtn");
	expect(videos()).toBe(0);
	await press("tipBtn");
	expect(textOf("TipPopupA", "tipLabel")).toBe("开门");
	await press("answerBtn");
	expect(textOf("TipPopupA", "answerLabel")).toBe("1.开门\n3.坐下\n4.喝茶\n");
	// One video for the step and one for the list; the state 2 stands for both having been bought.
	expect([videos(), panel.isTipState]).toEqual([2, 2]);
});

test("style B sells the next step only when the last one is done", async () => {
	const { panel, videos } = await openPanel({ tipType: "B" });
	const buy = async () => {
		tap(tipButton(panel));
		await run(0.4);
		tap(popup("TipPopupB")?.find("pop_bd/buttons/tipBtn") as Node);
		await run(0.2);
		const text = textOf("TipPopupB", "tipLabel");
		ui()?.clearAllPopups();
		return text;
	};
	expect(await buy()).toBe("开门");
	// The first step isn't done yet, so the same hint comes back and the count of videos stays at
	// 1.
	expect(await buy()).toBe("开门");
	expect(videos()).toBe(1);
	say("updateTipsArray", 1);
	// This style goes through the steps as they come: it sells step 2, which the lists of right
	// steps in styles A and E leave out.
	expect(await buy()).toBe("关灯");
	expect(videos()).toBe(2);
});

test("style E lists the right steps, and shows one more for each hint", async () => {
	const { panel } = await openPanel({ tipType: "E" });
	tap(tipButton(panel));
	await run(0.5);
	const rows = () =>
		popup("TipPopupE")
			?.descendants()
			.filter((node) => node.name === "typeEItem")
			.map((node) => node.get(Label)?.text);
	// Opening the popup pays for the first step only. The others show their numbers but not their
	// texts, and step 2 doesn't appear.
	expect(rows()).toEqual(["1.开门(未完成)", "3.(未获得)", "4.(未获得)"]);
	tap(popup("TipPopupE")?.find("pop_bd/buttons/moreTipsBtn") as Node);
	await run(0.2);
	expect(rows()).toEqual(["1.开门(未完成)", "3.坐下(未完成)", "4.(未获得)"]);
	say("updateTipsArray", 1);
	// Step 3 has been revealed and isn't done, so nothing new is offered for sale until it is.
	expect(panel.tipAdNode.active).toBe(false);
	say("updateTipsArray", 3);
	expect(panel.tipAdNode.active).toBe(true);
});

test.each([true, false])(
	"the run for testers reports a level only once it has started: %s",
	async (starts) => {
		const { panel } = await openPanel();
		const data = GameApp.dataManager;
		// Copies of the panel's own level under two ids. The second one, 9997, is the one whose
		// report is looked for.
		const levels = [9998, 9997].map((configId) => ({ ...panel.config, configId, levelName: `${configId}` }));
		vi.spyOn(data, "getLevelConfigByType").mockReturnValue(levels);
		Object.assign(data, { IsStartTestLevels: true, TestlevelsNumber: 0 });
		const said = vi.spyOn(console, "info").mockImplementation(() => {});
		const init = () => {
			if (!starts) throw new Error("it can't");
		};
		// Calls back at once with an object whose get returns only the init method, so an error
		// thrown there comes out of testLevel itself.
		vi.spyOn(ui()!, "showLevelUI").mockImplementation((_name, shown) =>
			shown?.({ get: () => ({ init }) } as never),
		);
		if (starts) panel.testLevel();
		else expect(() => panel.testLevel()).toThrow("it can't");
		expect(`${said.mock.calls}`.includes("Level9997 测试成功")).toBe(starts);
		// The data manager outlives the test, so the switches are put back for the next one.
		Object.assign(data, { IsStartTestLevels: false, TestlevelsNumber: 0 });
	},
);
