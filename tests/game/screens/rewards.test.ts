/*
 * Checks the ways to earn tickets, free hints and extra levels: the sign-in week, payments for
 * extra levels, redeem codes and what single hosts add. Each test works through the popups, taps
 * their buttons and compares the ticket and hint counters before and after. Days pass by moving
 * one shared date, which the engine's clock reads. Storage and counters are emptied before each
 * test, so a test begins with a new week and no tickets.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { clock, EditBox, Label, type Node, storage } from "../../../engine";
import { GameApp, type LevelConfig, settings } from "../../../game/scripts";
import { PlatformManager } from "../../../game/scripts/platform/PlatformManager";
import { signMarkerShown } from "../../../game/scripts/screens/signDays";
import { MoreGamePopup } from "../../../game/UIPrefabs/MoreGamePopup";
import { SignInUI } from "../../../game/UIPrefabs/SignInUI";
import { bootGame, popup, run, until } from "../../support/game";
import { tap } from "../../support/touch";

const data = () => GameApp.dataManager;
const ui = () => GameApp.uiManager;
/**
 * The clock's spy reads this date at each call, so changing it in place is enough to move the
 * game's time.
 */
let today: Date;
/**
 * The outcome that the replaced video reports: false is a video that was refused or broken off.
 */
let videoComesOff = true;

beforeEach(async () => {
	// Months count from 0, so this is noon on the first of May in local time. Noon keeps a whole
	// day's step away from midnight.
	today = new Date(2026, 4, 1, 12);
	vi.spyOn(clock, "date").mockImplementation(() => today.getTime());
	await bootGame();
	storage.clear();
	ui()?.clearAllPopups();
	videoComesOff = true;
	// Answers inside the call, so a reward can be checked right after the tap without waiting.
	vi.spyOn(PlatformManager.getInstance(), "showVideo").mockImplementation((_options, done) =>
		done(videoComesOff, ""),
	);
	data().configVo.lockCount = 0;
	data().isTipRoll = 0;
});
afterEach(() => {
	vi.restoreAllMocks();
	vi.unstubAllGlobals();
});

/**
 * Closes what is open first, so a popup of the same name is built anew and reads the stored state
 * again. The short run lets it settle before it is tapped.
 */
async function open(name: string): Promise<void> {
	ui()?.clearAllPopups();
	ui()?.showPopup(name);
	await until(name, () => popup(name));
	await run(0.3);
}

/**
 * Takes only nodes that are in play and throws when there is none, so a tap on a hidden button
 * fails with a clear message.
 */
function find(popupName: string, name: string): Node {
	const node = popup(popupName)
		?.descendants()
		.find((one) => one.name === name && one.inPlay);
	if (!node) throw new Error(`"${popupName}" shows no "${name}"`);
	return node;
}

/**
 * Gives undefined when the popup isn't open, so a comparison with false also proves that the popup
 * is there.
 */
const shows = (popupName: string, name: string) =>
	popup(popupName)
		?.descendants()
		.some((one) => one.name === name && one.inPlay);

// ---- sign-in

const KEYS = ["brvtqSignInData", "brvtqDayData"] as const;
/**
 * Changes the date in place; past the end of a month it goes on into the next.
 */
const nextDay = () => today.setDate(today.getDate() + 1);

it("gives each day's reward once, and begins anew after seven days", async () => {
	const gained: [tickets: number, hints: number][] = [];
	// Eight days, one more than the week has, so the last round shows that the first reward comes
	// round again.
	for (let day = 1; day <= 8; day++) {
		expect(signMarkerShown()).toBe(true);
		const before = [data().configVo.lockCount, data().isTipRoll];
		await open("SignInView");
		const button = find("SignInView", "btn2");
		tap(button);
		// The second tap on the same button must bring nothing, or the gains below would be
		// doubled.
		tap(button);
		await until("the reward", () => popup("AcquisitionUI"));
		// Differences and not totals, so each day's gain stands alone: tickets first, then hints.
		gained.push([data().configVo.lockCount - before[0], data().isTipRoll - before[1]]);
		await open("SignInView");
		expect([shows("SignInView", "btn2"), signMarkerShown()]).toEqual([false, false]);
		nextDay();
	}
	// The cards of the third and the last day bring two tickets with the open levels.
	const week = [
		[1, 0],
		[2, 0],
		[2, 0],
		[3, 0],
		[0, 3],
		[3, 0],
		[2, 0],
	];
	expect(gained).toEqual([...week, week[0]]);
	// After eight steps it is the ninth of May, and the stored date lies two days back, on the
	// seventh. So the last card of the week opened the levels for that day, in place of the third
	// card's date, and the eighth day left it alone.
	expect(today.getTime() / 1000 - data().getGroupData().date).toBe(2 * 86400);
});

it("keeps a day on which nothing was taken", async () => {
	await open("SignInView");
	tap(find("SignInView", "btn2"));
	// The week is opened on three further days without taking anything. The reward of day two must
	// still wait and not be skipped.
	for (let i = 0; i < 3; i++) {
		nextDay();
		await open("SignInView");
	}
	tap(find("SignInView", "btn1"));
	// One ticket from the first day, and the two of the second day tripled by the video: 1 + 3 * 2
	// = 7.
	expect(data().configVo.lockCount).toBe(1 + 3 * 2);
});

it("counts a day from its opening, though its reward is taken after midnight", async () => {
	await open("SignInView");
	tap(find("SignInView", "btn2"));
	nextDay();
	await open("SignInView");
	// Midnight passes while the popup stays open. The tap still takes the reward of the second
	// day, and since that day counts from its opening, the next one may begin at once.
	nextDay();
	tap(find("SignInView", "btn2"));
	expect([data().configVo.lockCount, signMarkerShown()]).toEqual([1 + 2, true]);
});

it("gives one reward for each look at the week, also when the next day could begin at once", async () => {
	await open("SignInView");
	// The first day's reward wasn't taken, yet a new day has come, so the second could begin as
	// soon as the first is claimed.
	nextDay();
	await open("SignInView");
	const week = popup("SignInView")?.get(SignInUI);
	// Called directly, twice in a row, to get past what the buttons would keep out. Only the first
	// call may pay.
	week?.receive();
	week?.receive();
	expect(data().configVo.lockCount).toBe(1);
	expect(JSON.parse(storage.get(KEYS[0]) ?? "")[0]).toMatchObject({ claimed: true, conditionMet: true });
	await open("SignInView");
	// A new look at the week is what unlocks the second day, not the claim of the first.
	expect(JSON.parse(storage.get(KEYS[0]) ?? "")[1]).toMatchObject({ claimed: false, conditionMet: true });
});

it("loses no more than a day to a clock that was ahead", async () => {
	today.setFullYear(2031);
	await open("SignInView");
	tap(find("SignInView", "btn2"));
	// The stored day now lies years ahead of the clock. On this date no reward waits, but a single
	// further day is enough to go on with the week.
	today.setFullYear(2026);
	expect(signMarkerShown()).toBe(false);
	nextDay();
	expect(signMarkerShown()).toBe(true);
	await open("SignInView");
	tap(find("SignInView", "btn2"));
	expect(data().configVo.lockCount).toBe(1 + 2);
});

it("triples only for a video that was watched, and gives the reward even if its popup doesn't come", async () => {
	await open("SignInView");
	videoComesOff = false;
	tap(find("SignInView", "btn1"));
	expect(data().configVo.lockCount).toBe(0);
	videoComesOff = true;
	// No popup can be loaded from here on. The reward must be booked without depending on the one
	// that announces it: one ticket tripled makes 3.
	vi.spyOn(GameApp.assetsManager, "loadUIPrefab").mockImplementation((_folder, _name, done) =>
		done(undefined),
	);
	tap(find("SignInView", "btn1"));
	expect(data().configVo.lockCount).toBe(3);
});

it("gives no second reward for a video that ends after the first", async () => {
	// Holds back the end of each video, so the test decides when it comes.
	const ends: (() => void)[] = [];
	vi.mocked(PlatformManager.getInstance().showVideo).mockImplementation((_options, done) => {
		ends.push(() => done(true, ""));
	});
	await open("SignInView");
	tap(find("SignInView", "btn1"));
	await open("SignInView");
	// The plain reward is taken while the video still runs. Its late end must not add the tripled
	// one, so the total stays at 1.
	tap(find("SignInView", "btn2"));
	ends[0]();
	expect(data().configVo.lockCount).toBe(1);
});

it.each([
	["no JSON", "{", "{"],
	["something else", "[1, 2]", '{"day":3,"date":"soon"}'],
	["half of it", null, '{"day":3,"date":"2026-04-30T00:00:00.000Z"}'],
	[
		"a week without its rewards",
		JSON.stringify(Array.from({ length: 7 }, (_, i) => ({ day: i + 1, itemType: 1 }))),
		'{"day":1,"date":"2026-04-30T00:00:00.000Z"}',
	],
])("begins a new week when the stored one is %s", async (_what, ...texts) => {
	vi.spyOn(console, "error").mockReturnValue();
	// The texts come in the order of the keys, the week first and then the day; null leaves its
	// key unset.
	for (const [i, text] of texts.entries()) if (text !== null) storage.set(KEYS[i], text);
	expect(signMarkerShown()).toBe(true);
	await open("SignInView");
	tap(find("SignInView", "btn2"));
	expect(data().configVo.lockCount).toBe(1);
	// The first day has been written anew with the present date.
	expect(JSON.parse(storage.get(KEYS[1]) ?? "")).toEqual({ day: 1, date: today.toISOString() });
	// The text that couldn't be used is kept under a key of its own and not lost; where none was
	// stored, this is null too.
	expect(storage.get(`${KEYS[0]}_unreadable`)).toBe(texts[0]);
});

// ---- extra levels

it("opens extra levels with tickets, then with videos, and all of them with the third payment", async () => {
	vi.spyOn(console, "error").mockReturnValue();
	const level = (configId: number) =>
		({ configId, levelName: `${configId}`, group: "p1", state: 0 }) as LevelConfig;
	vi.spyOn(data(), "getLevelConfigByType").mockReturnValue([1, 2, 3, 4].map((i) => level(8200 + i)));
	data().levelList.length = 0;
	// Old entries come first and keep their places, even the one for id 7, which is no level here;
	// the null is dropped. The levels 8201, 8203 and 8204 follow, which makes the five states
	// below.
	storage.set("moreGameState", '[{"id":8202,"state":2},null,{"id":7,"state":0}]');
	// A static counter that outlives the popup, so it has to start from 0 here.
	MoreGamePopup.videoCount = 0;
	data().configVo.lockCount = 2;
	const states = () =>
		JSON.parse(storage.get("moreGameState") ?? "").map((entry: { state: number }) => entry.state);

	await open("MoreGamePopup");
	expect(states()).toEqual([2, 0, 0, 0, 0]);
	tap(find("MoreGamePopup", "lock"));
	expect([states(), data().configVo.lockCount]).toEqual([[2, 0, 1, 0, 0], 1]);

	const all = find("MoreGamePopup", "unlock");
	// Pays with the last ticket, which counts as the first of three payments. The refused video
	// after it changes nothing, so the label stays at 1/3.
	tap(all);
	videoComesOff = false;
	tap(all);
	expect([all.child("text")?.get(Label)?.text, data().configVo.lockCount]).toEqual(["全部解锁(1/3)", 0]);
	videoComesOff = true;
	tap(all);
	tap(all);
	// The third payment opens each level that was still closed. The entry for id 7 stays at 0, and
	// the button goes away.
	expect([states(), all.active]).toEqual([[2, 0, 1, 1, 1], false]);
});

// ---- redeem codes

const INVALID = "此兑换码无效";
const ADDRESS = "https://example.org/dy/get/reward?code=";

/**
 * Enters a code as a player would and returns the addresses asked for and the messages shown. The
 * reply "no network" takes the failure path; any other goes to the success path. Both spies have
 * to stand before the button is tapped.
 */
async function redeem(code: string, reply: unknown): Promise<{ asked: string[]; toasts: string[] }> {
	const asked: string[] = [];
	const toasts: string[] = [];
	vi.spyOn(GameApp.httpManager, "getJson").mockImplementation((url, succeed, fail) => {
		asked.push(url);
		if (reply === "no network") fail?.(reply);
		else succeed?.(reply);
	});
	const manager = ui();
	if (manager) vi.spyOn(manager, "showToast").mockImplementation((text) => void toasts.push(text));
	await open("RedeemUI");
	find("RedeemUI", "EditBox").get(EditBox)?.type(code);
	tap(find("RedeemUI", "dui_huan_4"));
	return { asked, toasts };
}

it.each([
	["tickets", { data: [{ id: "106", count: 5 }] }, 5, []],
	["another reward", { data: [{ id: "107", count: 5 }] }, 0, []],
	["a count that is none", { data: [{ id: "106", count: "many" }] }, 0, []],
	["a used code", { data: [null] }, 0, ["已经兑换过了"]],
	["nothing", { data: [] }, 0, [INVALID]],
	["a reply of another kind", "<html>", 0, [INVALID]],
	["no reply", "no network", 0, [INVALID]],
])("redeems a code for %s", async (_what, reply, tickets, expected) => {
	vi.spyOn(settings.services, "redeem", "get").mockReturnValue("https://example.org");
	const { toasts } = await redeem("春天", reply);
	// Only id 106 with a real count brings tickets. Another id or a count that isn't a number
	// gives nothing and no message, while a null entry means that the code was used before.
	expect([data().configVo.lockCount, toasts]).toEqual([tickets, expected]);
	expect(shows("RedeemUI", "getMask")).toBe(tickets > 0);
});

it.each([
	["a&openid=b#?/", "a%26openid%3Db%23%3F%2F"],
	["\ud83d", "%EF%BF%BD"],
])("sends odd characters as they are: %j", async (code, sent) => {
	vi.spyOn(settings.services, "redeem", "get").mockReturnValue("https://example.org");
	const { asked } = await redeem(code, {});
	// The characters arrive percent-encoded, so an "&" or "#" in a code can't cut the address
	// short or add a parameter. Half of a surrogate pair becomes the replacement character,
	// because encodeURIComponent throws on it.
	expect(asked).toEqual([`${ADDRESS}${sent}&openid=`]);
});

it("knows the developers' codes only when the build sets them", async () => {
	await redeem("", {});
	expect([data().isOpenGM, data().isEnableAI, data().IsStartTestLevels]).toEqual([false, false, false]);
	vi.spyOn(settings.developerCodes, "gm", "get").mockReturnValue("芝麻开门吧!");
	// One space too many: the entry must match the code exactly.
	await redeem("芝麻开门吧! ", {});
	expect(data().isOpenGM).toBe(false);
	await redeem("芝麻开门吧!", {});
	expect([data().isOpenGM, popup("RedeemUI")]).toEqual([true, null]);
	// The data manager lasts beyond this test, so the mode is switched off again.
	data().isOpenGM = false;
});

// ---- what hosts add

it("gives the side bar's ticket once a day, to those who come from there", async () => {
	const navigateToScene = vi.fn();
	vi.stubGlobal("tt", { navigateToScene });
	data().configVo.isRewardState = 0;
	await open("SidebarPopup");
	tap(find("SidebarPopup", "jumpBtn"));
	// Going to the side bar isn't enough; the button for the reward appears only for a player who
	// has come back from it.
	expect([navigateToScene.mock.calls.length, shows("SidebarPopup", "getBtn")]).toEqual([1, false]);

	// Where the player came from has to be set before the event, which makes the open popup look
	// at it again.
	data().launch_from = "homepage";
	GameApp.eventManager.emit("showSidebar");
	tap(find("SidebarPopup", "getBtn"));
	expect([data().configVo.lockCount, popup("SidebarPopup")]).toEqual([1, null]);
	await open("SidebarPopup");
	// After the ticket was taken there is neither a reward nor a way to another one that day.
	expect([shows("SidebarPopup", "getBtn"), shows("SidebarPopup", "jumpBtn")]).toEqual([false, false]);
	data().launch_from = "";
});

it("gives a ticket for each other program that was tried, once", async () => {
	// Reports success inside the call, as if the player had gone to the other program at once.
	vi.stubGlobal("wx", { navigateToMiniProgram: ({ success }: { success: () => void }) => success() });
	vi.spyOn(GameApp.assetsManager, "loadRemotePicture").mockImplementation(() => {});
	const program = (id: string, gameName: string) => ({ gameElect: id, gamePath: "", gameName, gameUrl: "" });
	data().wonderfulGameArray = [program("a", "六个字的名字"), program("b", "七个字长的名字")];
	await open("TryPlayPopup");
	const rows = popup("TryPlayPopup")
		?.descendants()
		.filter(({ name }) => name === "tryPlayItem") as Node[];
	// Names of up to six characters are shown whole; a seventh cuts them to five with dots behind.
	expect(rows.map((row) => row.child("name")?.get(Label)?.text)).toEqual(["六个字的名字", "七个字长的..."]);
	// Both rounds expect 1: the second visit to the same program brings no further ticket.
	for (const expected of [1, 1]) {
		tap(rows[1].child("btn_shiwan") as Node);
		await run(0.1);
		expect(data().hideAppType).toBe("shiwan");
		GameApp.eventManager.emit("tryPlayReward");
		expect(data().configVo.lockCount).toBe(expected);
	}
	expect(rows.map((row) => row.child("tips")?.active)).toEqual([false, true]);
	data().wonderfulGameArray = [];
});
