/*
 * Checks the level selection and what is reached from it: pages, search, tabs, locked levels, late
 * or failed loads, and the result popup. Before each test the game is booted with a table of
 * made-up levels that fills three pages, and the player's progress is emptied. Opening a level is
 * replaced by noting its name, so most tests read that list instead of loading a level. Tests
 * about loading bring the real opening back and hold or fail single answers, to show that what
 * comes late or not at all leaves the player where he is.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { clock, type EditBox, Label, type Node, physics, storage } from "../../../engine";
import { GameApp, type LevelConfig } from "../../../game/scripts";
import { ENUM_SELECT_TYPE } from "../../../game/scripts/app/AppConst";
import { PAGE } from "../../../game/scripts/data/levelPage";
import { PlatformManager } from "../../../game/scripts/platform/PlatformManager";
import { SDKManager } from "../../../game/scripts/platform/SDKManager";
import { loadCatalogueList } from "../../../game/scripts/screens/catalogueLists";
import { keepWin } from "../../../game/scripts/screens/keepWin";
import { PausePopup } from "../../../game/scripts/screens/PausePopup";
import { ResultPopup } from "../../../game/scripts/screens/ResultPopup";
import { SelectUI } from "../../../game/scripts/screens/SelectUI";
import { openWeek } from "../../../game/scripts/screens/signDays";
import type { UIManager } from "../../../game/scripts/screens/UIManager";
import { bootGame, popup, run, selectUI, until } from "../../support/game";
import { swipe, tap } from "../../support/touch";

/** Made-up levels for three pages: only their records are needed. */
const LEVELS = Array.from({ length: 2 * PAGE + 1 }, (_, i) => ({
	configId: 8101 + i,
	levelName: i === 3 ? "下雨的晚上" : `第${"一二三四五六七八九十甲乙丙丁戊己庚"[i]}关`,
	title: "",
	time: 60,
	tipType: "D",
	group: "p0",
	orderId: 100 - i,
	state: 0,
})) as unknown as LevelConfig[];

let screen: SelectUI;
/** The levels that were opened, by their names. */
let opened: string[] = [];
/**
 * Finds only what is in play, and gives undefined otherwise in spite of the cast. Several tests
 * use this to ask whether a button is shown.
 */
const node = (name: string) =>
	screen.node.descendants().find((one) => one.name === name && one.inPlay) as Node;
/** The list of what a search has found. */
const found = () => screen.TempItem.find("view/content") as Node;
/**
 * Reads the page in sight unless another root is given. Hidden items are left out, so a page that
 * isn't full lists only its own levels.
 */
const names = (root: Node = screen.pageView.pages[screen.pageView.current]) =>
	root.children.filter(({ active }) => active).map((item) => item.child("name")?.get(Label)?.text);

beforeEach(async () => {
	await bootGame();
	vi.spyOn(PlatformManager.getInstance(), "showVideo").mockImplementation((_options, done) => done(true, ""));
	const data = GameApp.dataManager;
	// With no list chosen, the screen falls back to the whole table of levels.
	Object.assign(data, { levelList: [], NewLevelList: null, AnchorLevelList: null });
	data.selectType = ENUM_SELECT_TYPE.TYPE2;
	GameApp.appConst.SceneId = data.collection[0];
	data.configVo.levelData.length = 0;
	data.configVo.lockCount = 0;
	Object.assign(data.getGroupData(), { num: 0, date: 0 });
	// Pictures are never delivered; the calls alone are of interest.
	vi.spyOn(GameApp.assetsManager, "loadSpriteFrame").mockImplementation(() => {});
	vi.spyOn(GameApp.assetsManager, "Jsons", "get").mockReturnValue({ levelConfig: LEVELS });
	const ui = GameApp.uiManager as UIManager;
	ui.clearAllPopups();
	ui.showMainUI();
	opened = [];
	// Notes the name in place of opening the level, so the selection stays on screen and a test
	// can tap on.
	vi.spyOn(ui, "showLevelUI").mockImplementation((name) => void opened.push(name));
	screen = selectUI()?.get(SelectUI) as SelectUI;
	// The page is kept on the class and would otherwise carry over from the test before.
	SelectUI.selectPageIdx = 0;
	screen.showUI();
	await run(0.1);
});
afterEach(() => {
	vi.restoreAllMocks();
	// One test replaces this function by plain assignment, which restoring the mocks doesn't undo.
	clock.date = () => Date.now();
});

test("a red dot on the sign-in button says that a reward waits", async () => {
	const seen = () =>
		node("sign")
			.children.filter(({ active }) => active)
			.map(({ name }) => name);
	// Without a stored week a reward waits, which shows the marker.
	storage.clear();
	await run(0.1);
	expect(seen()).toEqual(["icon", "name", "marker"]);
	// Opening the week counts as having seen the day, so the marker goes even though nothing was
	// claimed.
	openWeek();
	await run(0.1);
	expect(seen()).toEqual(["icon", "name"]);
});

test("arrows and swipes lead round the ring of pages", async () => {
	const all = LEVELS.map(({ levelName }) => levelName);
	// Two full pages and one with a single level, as the table has 2 * PAGE + 1 entries.
	const pages = [all.slice(0, PAGE), all.slice(PAGE, 2 * PAGE), all.slice(2 * PAGE)];
	const seen = () => [screen.pageLabel.text, names()];
	expect(seen()).toEqual(["1/3", pages[0]]);
	// Each way is given with the page it leads to. The first step already goes round the end, from
	// page 1 to the left to page 3, and the later ones cross it in both directions by arrow and by
	// swipe.
	const ways = [
		["left", 3],
		["right", 1],
		["right", 2],
		["swipe forward", 3],
		["swipe forward", 1],
		["swipe back", 3],
		["right", 1],
	] as const;
	for (const [way, page] of ways) {
		// To go forward the finger moves to the left, against the sense of the arrow's name.
		if (way === "left" || way === "right") tap(node(way));
		else swipe(screen.pageView.node, way === "swipe back" ? "right" : "left", 250);
		await run(0.5);
		expect([way, ...seen()]).toEqual([way, `${page}/3`, pages[page - 1]]);
	}
});

test.each([
	["8104", ["下雨的晚上"]],
	["81", []],
	["雨", ["下雨的晚上"]],
	["rain", []],
	["第一", ["第一关"]],
	["雨1", []],
])("a search for %s finds %j", async (text, hits) => {
	const box = screen.searchBtn as EditBox;
	box.type(text);
	// The search runs when the box is left, not while the text is typed.
	box.leave();
	await run(0.5);
	// An id is found only when it is whole: 8104 hits, 81 doesn't. A name is found by a part of
	// it. Without a hit the pages stay in place, and no message is shown.
	expect(screen.TempItem.active).toBe(hits.length > 0);
	expect(names(found())).toEqual(hits);
	expect(GameApp.uiManager?.toastRoot.children.length).toBe(0);
	screen.closeEditBox();
	// Closing the search also empties the box and brings back a full first page.
	expect([screen.SelectPageView.active, box.text, names().length]).toEqual([true, "", PAGE]);
	await run(2);
});

test("an arrow leads from what a search has found to the next page", async () => {
	screen.searchBtn.type("关");
	screen.searchBtn.leave();
	await run(0.1);
	// Each name but "下雨的晚上" contains the character, so one level fewer than the table has is
	// found. The page label hasn't moved.
	expect([names(found()).length, screen.pageLabel.text]).toEqual([LEVELS.length - 1, "1/3"]);
	tap(node("right"));
	await run(0.1);
	expect([screen.TempItem.active, screen.pageLabel.text, names()[0]]).toEqual([
		false,
		"2/3",
		LEVELS[PAGE].levelName,
	]);
});

test("the game begins with the whole table; each tab leads to its own list", async () => {
	// The ids stand in the order in which the levels must be shown: 8102 before 8101 gives the
	// second level first.
	const lists: Record<string, number[]> = { 最新关卡: [8102, 8101], 主编推荐: [8103] };
	vi.spyOn(GameApp.assetsManager, "loadResource").mockImplementation((title, done) => {
		const data = lists[title].map((levelId) => ({ levelId, name: "" }));
		// Answers later through the clock, so the time in which the list is on its way can be
		// looked at.
		clock.answer(() => done({ success: true, code: 200, msg: "", data }));
	});
	for (const [tab, shown] of [
		["moreBtn", ["第三关"]],
		["newBtn", ["第二关", "第一关"]],
		["moreBtn", ["第三关"]],
	] as const) {
		tap(node(tab));
		// The tab is hidden from the tap on, before its list has arrived.
		expect(node(tab), "the tab of the list that is on its way").toBeUndefined();
		await run(0.5);
		expect(names()).toEqual(shown);
	}
	// Three taps but two loads: the first list was kept and is shown again without asking.
	expect(GameApp.assetsManager.loadResource).toHaveBeenCalledTimes(2);
});

test("a list that comes after another one was asked for doesn't take its place", () => {
	const lists: Record<string, () => void> = {};
	vi.spyOn(GameApp.assetsManager, "loadResource").mockImplementation((title, done) => {
		const data = [{ levelId: title === "最新关卡" ? 8102 : 8103, name: "" }];
		// Keeps the answer back, so the lists can arrive in any order.
		lists[title] = () => done({ success: true, code: 200, msg: "", data });
	});
	for (const title of ["最新关卡", "主编推荐"]) loadCatalogueList(title, () => {});
	// The list asked for last arrives first, then the older one. Had the later arrival won, the
	// level would be 8102 and not 8103.
	for (const title of ["主编推荐", "最新关卡"]) lists[title]();
	expect(GameApp.dataManager.levelList).toMatchObject([{ levelId: 8103 }]);
});

test.each([
	["a browser", {}, false],
	["OPPO", { qg: { getProvider: () => "OPPO" } }, true],
])("the way to a shortcut on the desktop is shown where there are some: %s", (_host, objects, isShown) => {
	for (const [name, object] of Object.entries(objects)) vi.stubGlobal(name, object);
	screen.showAddShortcut();
	expect(!!node("toDesktop")).toBe(isShown);
	vi.unstubAllGlobals();
	// Run once more without the host's objects, so the button doesn't stay in the state of the
	// host that was tried.
	screen.showAddShortcut();
});

test.each([
	["a browser", {}, []],
	["the app", { Define: {} }, ["privacy", "agreement"]],
	["WeChat without such pages", { wx: {} }, ["zhuxiao"]],
	["WeChat with them", { wx: {}, Define: {} }, ["yszc", "yhxy", "zhuxiao"]],
])(
	"the host's privacy policy and agreement can be opened where it has them: %s",
	async (_host, objects, ways) => {
		for (const [name, object] of Object.entries(objects)) vi.stubGlobal(name, object);
		// Switching the screen off and on makes it look at the host again, now that the objects
		// are there.
		screen.node.active = false;
		screen.node.active = true;
		// Some of the buttons for this host lie in a menu that is closed by default, and nothing
		// in a closed menu counts as in play.
		screen.menuBg!.active = "wx" in objects;
		await run(0.1);
		const all = ["privacy", "agreement", "yszc", "yhxy", "zhuxiao"];
		expect(all.filter((name) => node(name))).toEqual(ways);
		screen.menuBg!.active = false;
		vi.unstubAllGlobals();
		// The host's objects are gone by now, so the buttons are set back for the next test.
		screen.onEnable();
	},
);

test("the way to the extra levels is shown where there are some", () => {
	const shown = () => [screen.moreGameWXUI, screen.bytedanceMoreGameBtn].map((one) => one?.active);
	expect(shown()).toEqual([false, false]);
	// One level of the group "p1" in the table is enough to show both buttons.
	const levelConfig = [...LEVELS, { ...LEVELS[0], configId: 8201, group: "p1" }];
	vi.spyOn(GameApp.assetsManager, "Jsons", "get").mockReturnValue({ levelConfig });
	screen.showUI();
	expect(shown()).toEqual([true, true]);
});

test("the first level is open; a locked one opens with a ticket or a video", async () => {
	// Looked up anew at each use, because showing the screen again may put another page in sight.
	const item = (place: number) => screen.pageView.pages[screen.pageView.current].children[place];
	tap(item(0));
	expect(opened).toEqual(["Level8101"]);
	screen.showUI();
	for (const [place, tickets] of [
		[1, 1],
		[2, 0],
	]) {
		// The first round pays with the only ticket, the second has none and takes a video. Either
		// way no ticket is left afterwards.
		GameApp.dataManager.configVo.lockCount = tickets;
		tap(item(place));
		await until("the offer", () => popup("UnLockPopup"));
		await run(0.4);
		tap(popup("UnLockPopup")?.find("pop_bd/buttons/btn1") as Node);
		await run(0.1);
		// The place counts from 0 and the ids from 8101, so place 1 is Level8102.
		expect(opened.at(-1)).toBe(`Level810${place + 1}`);
		expect(GameApp.dataManager.configVo.lockCount).toBe(0);
		expect(GameApp.dataManager.getLevelData(8101 + place)).toBe(1);
		// It didn't come, but it has been paid for.
		tap(item(place));
		// The second tap opens the level without an offer. Each round adds two openings to the one
		// of the first level: 3 after place 1 and 5 after place 2.
		expect([popup("UnLockPopup"), opened.length]).toEqual([null, 2 * place + 1]);
		screen.showUI();
	}
	// The ticket paid for one level and a single video for the other.
	expect(vi.mocked(PlatformManager.getInstance().showVideo)).toHaveBeenCalledTimes(1);
});

test("three videos open every level for a day", async () => {
	let now = 1_700_000_000_000;
	// A plain assignment, so that the test moves the time by changing one number.
	clock.date = () => now;
	tap(node("allLock"));
	await until("the offer", () => popup("UnLockPopup"));
	await run(0.4);
	const button = popup("UnLockPopup")?.find("pop_bd/buttons/btn2") as Node;
	// The first two videos each bring a ticket as well as a step towards the third.
	for (const [count, tickets] of [
		["(1/3)", 1],
		["(2/3)", 2],
	] as const) {
		tap(button);
		await run(0.1);
		expect([button.child("count")?.get(Label)?.text, GameApp.dataManager.configVo.lockCount]).toEqual([
			count,
			tickets,
		]);
	}
	tap(button);
	await run(0.1);
	const told = () => GameApp.uiManager?.toastRoot.descendants().map((one) => one.get(Label)?.text);
	await until("a message", () => told()?.some((text) => `${text}`.includes("24小时")));
	// The flag, the button that makes the offer, and whether a lock is still to be seen on the
	// page.
	const state = () => [screen.isAllLock, screen.allLockBtnNode.active, !!node("lock")];
	expect([popup("UnLockPopup"), ...state()]).toEqual([null, true, false, false]);
	// One second short of a day of 86,400,000 milliseconds, so the levels are still open.
	now += 86_399_000;
	screen.showUI();
	expect(state()).toEqual([true, false, false]);
	// Now exactly a day has passed: the limit itself already closes the levels, and the stored
	// date goes back to 0.
	now += 1000;
	screen.showUI();
	expect(state()).toEqual([false, true, true]);
	expect(GameApp.dataManager.getGroupData().date).toBe(0);
});

test("the third video opens every level, also when it ends after its popup was closed", async () => {
	// Two videos are already counted, so the next one is the third.
	Object.assign(GameApp.dataManager.getGroupData(), { num: 2 });
	let end = () => {};
	vi.mocked(PlatformManager.getInstance().showVideo).mockImplementation((_options, done) => {
		// Keeps the end of the video for later, after its popup has been closed.
		end = () => done(true, "");
	});
	tap(node("allLock"));
	await until("the offer", () => popup("UnLockPopup"));
	await run(0.4);
	tap(popup("UnLockPopup")?.find("pop_bd/buttons/btn2") as Node);
	GameApp.uiManager?.clearAllPopups();
	expect(!!node("lock")).toBe(true);
	// The locks must go from the page in sight without the popup that started the video.
	end();
	expect([screen.isAllLock, !!node("lock")]).toEqual([true, false]);
});

test.each([
	["level", "网络开小差了，请稍后再试"],
	["popup", "网络开小差了，请稍后再试"],
])("a %s that cannot be had leaves the player where he is, and he is told", async (what, told) => {
	const { assetsManager } = GameApp;
	const ui = GameApp.uiManager as UIManager;
	// Bound before the spy is set, so that all other prefabs still load in the usual way.
	const load = assetsManager.loadUIPrefab.bind(assetsManager);
	vi.spyOn(assetsManager, "loadUIPrefab").mockImplementation((folder, name, done) => {
		if (name === "SignInView") clock.answer(() => done(undefined));
		else load(folder, name, done);
	});
	// This test needs the real way into a level, which the setup had replaced.
	vi.mocked(ui.showLevelUI).mockRestore();
	vi.spyOn(console, "error").mockImplementation(() => {});
	// Switched on first, or the pause during the load couldn't be told from physics that never
	// ran.
	physics.enabled = true;
	tap(what === "popup" ? node("sign") : screen.pageView.pages[screen.pageView.current].children[0]);
	// What flows where he is stands still while a level is on its way, and no longer.
	expect(physics.enabled).toBe(what === "popup");
	const texts = () => ui.toastRoot.descendants().map((one) => one.get(Label)?.text);
	await until("a message", () => texts().includes(told));
	await run(0.5);
	// The player can go on: the selection is active, the mask no longer covers it and the pages
	// can be swiped.
	expect([screen.node.active, ui.loadingMask.active, screen.pageView.swipes]).toEqual([true, false, true]);
	expect(physics.enabled).toBe(true);
	physics.enabled = false;
});

test.each([
	["opens late", () => {}, true],
	["stays closed when something else has been opened", () => GameApp.uiManager?.showMainUI(), false],
])("a screen that comes after the player was told to wait %s", async (_what, meanwhile, opens) => {
	const { assetsManager } = GameApp;
	const ui = GameApp.uiManager as UIManager;
	const load = assetsManager.loadUIPrefab.bind(assetsManager);
	let arrive = () => {};
	vi.spyOn(assetsManager, "loadUIPrefab").mockImplementation((folder, name, done) => {
		// Only this screen is held back. Its load doesn't even begin until the test lets it.
		if (name === "CollectUI") arrive = () => load(folder, name, done);
		else load(folder, name, done);
	});
	ui.showUI("CollectUI");
	// Long enough for the game to take the loading mask away. The request itself isn't dropped, as
	// the case that opens late shows.
	await run(13);
	expect([ui.loadingMask.active, ui.getUI("CollectUI")]).toEqual([false, null]);
	meanwhile();
	arrive();
	await run(0.5);
	// Just one of the two screens may be active: the late one, or the selection that was opened in
	// the meantime.
	expect([!!ui.getUI("CollectUI"), screen.node.active]).toEqual([opens, !opens]);
	ui.showMainUI();
});

test("a level that comes when the player has gone elsewhere is let go of", async () => {
	const { assetsManager } = GameApp;
	const ui = GameApp.uiManager as UIManager;
	let arrive = () => {};
	vi.mocked(ui.showLevelUI).mockRestore();
	vi.spyOn(assetsManager, "loadLevelPrefab").mockImplementation((_bundle, name, done) => {
		// The level arrives only when this is called, after the player has returned to the main
		// screen.
		arrive = () => done({ name });
	});
	const released = vi.spyOn(assetsManager, "removeBundle");
	tap(screen.pageView.pages[screen.pageView.current].children[0]);
	await run(13);
	ui.showMainUI();
	arrive();
	await run(0.5);
	// The unwanted level's bundle is given back exactly once, and the selection stays in place.
	expect([screen.node.active, released.mock.calls]).toEqual([true, [["Level8101"]]]);
});

test("another list is on all three pages at once; the pictures of those beside the one in sight come later", async () => {
	// Forgets the calls from the setup, so that only the pictures of the new list are counted.
	const pictures = vi.mocked(GameApp.assetsManager.loadSpriteFrame).mockClear();
	// One level more than a page holds, turned round so that the new list differs from the table
	// at once.
	GameApp.dataManager.levelList = LEVELS.slice(0, PAGE + 1)
		.reverse()
		.map(({ configId }, id) => ({ levelId: configId, id })) as never;
	screen.showUI();
	const expected = LEVELS.slice(0, PAGE + 1)
		.reverse()
		.map(({ levelName }) => levelName);
	const { current, pages } = screen.pageView;
	// Three page nodes form a ring for just two pages of levels. The one in sight shows the first,
	// and both neighbours show the second, since going back from page 1 leads to the last page.
	const shown = [0, 1, 2].map((step) => names(pages[(current + step) % 3]));
	expect(shown).toEqual([expected.slice(0, PAGE), expected.slice(PAGE), expected.slice(PAGE)]);
	// At first only the page in sight asks for pictures; the neighbours follow during the run
	// below.
	expect(pictures).toHaveBeenCalledTimes(PAGE);
	await run(0.5);
	expect(pictures.mock.calls.length).toBeGreaterThan(PAGE);
});

/**
 * Shows the result of the second level, 8102, and returns the popup, or null when the outcome
 * closes it at once.
 */
const result = async (...outcome: [won: boolean, canRevive?: boolean, revive?: () => void]) => {
	GameApp.uiManager?.showPopup("ResultPopup", (one) => one.get(ResultPopup)?.init(LEVELS[1], ...outcome));
	await run(0.5);
	return popup("ResultPopup");
};

test("a host is offered places for its own adverts, beside two buttons of each screen", async () => {
	const offer = vi.spyOn(SDKManager.getInstance(), "openHuaweiNativeAd");
	// The screen makes its offers when it becomes active, so it is switched off and on after the
	// spy is in place.
	screen.node.active = false;
	screen.node.active = true;
	await run(0.5);
	GameApp.uiManager?.showPopup("PausePopup", (one) => one.get(PausePopup)?.init(LEVELS[1]));
	// The pauses let each screen make its offers before the next one opens; the order of the list
	// below depends on it.
	await run(0.6);
	await result(true);
	for (const name of ["SignInView", "MoreGamePopup"]) {
		GameApp.uiManager?.showPopup(name);
		await run(0.6);
	}
	for (const name of ["MainUI", "CollectUI"]) {
		GameApp.uiManager?.showUI(name);
		await run(0.6);
	}
	GameApp.uiManager?.showMainUI();
	// An argument that is undefined or empty joins to nothing, which is why some of the lines
	// below end in a space.
	const places = offer.mock.calls.map(([button, ...place]) => [(button as Node).name, ...place].join(" "));
	expect(places).toEqual([
		"sign msg_ad4 20",
		"moreBtn msg_ad4 ",
		"closeBtn msg_ad8 ",
		"btn3 msg_ad8 15",
		"btnLayout msg_ad10 25",
		"btn_back msg_ad10 ",
		"closeBtn msg_ad5 ",
		"btn2 msg_ad5 15",
		"closeBtn msg_ad6 ",
		"unlock msg_ad6 15",
		"play msg_ad2 10",
		"set msg_ad2 2",
		"btn_back msg_ad3 5",
	]);
});

test("a win is recorded and opens the next level", async () => {
	const shown = await result(true);
	const { dataManager } = GameApp;
	// The won level 8102 gets state 2, the one after it is opened with state 1, and 8104 stays
	// locked at 0.
	expect([1, 2, 3].map((i) => dataManager.getLevelData(8101 + i))).toEqual([2, 1, 0]);
	tap(shown?.find("win/btnLayout/next") as Node);
	expect(opened).toEqual(["Level8103"]);
});

test.each([
	["automatic play", { isAiPlay: true }, 0],
	["a forced loss", { isSettlement: 1 }, 0],
	["a forced win", { isSettlement: 0 }, 2],
])("a win under %s leaves the level's state at %i", async (_what, switches, state) => {
	const { dataManager } = GameApp;
	Object.assign(dataManager, switches);
	const played = { ...LEVELS[1], isAi: 1 };
	// The win is offered for keeping twice, here and by the popup. Under automatic play or a
	// forced loss neither may record it.
	keepWin(played);
	GameApp.uiManager?.showPopup("ResultPopup", (one) => one.get(ResultPopup)?.init(played, true));
	await run(0.5);
	// Where the win doesn't count, a level is opened at once; a forced win is recorded and waits
	// for the player.
	expect([dataManager.getLevelData(played.configId), opened.length]).toEqual([state, state ? 0 : 1]);
	// Both switches outlive the test; -1 means that no result is forced.
	Object.assign(dataManager, { isAiPlay: false, isSettlement: -1 });
});

test("a loss starts the level again, unless the player can revive", async () => {
	// Without a chance to revive there is no popup to answer: the same level is opened again
	// straight away.
	expect(await result(false)).toBe(null);
	expect(opened).toEqual(["Level8102"]);
	let revived = 0;
	const shown = await result(false, true, () => revived++);
	expect(shown?.child("win")?.active).toBe(false);
	tap(shown?.find("resurgence/revive") as Node);
	// Reviving closes the popup and calls back once. The level goes on, so the count of opened
	// levels stays at 1.
	expect([popup("ResultPopup"), revived, opened.length]).toEqual([null, 1, 1]);
	tap((await result(false, true))?.find("resurgence/abandon") as Node);
	// Giving up starts the level again, like a loss without a chance.
	expect([popup("ResultPopup"), opened.length]).toEqual([null, 2]);
});

test("the panel that asks to follow closes wherever it is touched", async () => {
	const mask = screen.node.descendants().find((one) => one.name === "QRCodeMask") as Node;
	// A node is in play only if its parents are active too, so the whole way up to the screen is
	// switched on.
	for (let one: Node | null = mask; one && one !== screen.node; one = one.parent) one.active = true;
	screen.showWXQRCode();
	await run(1);
	// A bare point on the screen and not a button, since a touch anywhere has to close the panel.
	tap({ x: 60, y: 300 });
	await run(1);
	expect(mask.active).toBe(false);
});
