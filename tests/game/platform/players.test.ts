/*
 * Runs the game's platform code against fake hosts: login and reports, sharing, recording, play
 * periods, and the calls that screens make directly through hosts. install stubs a host's globals
 * and returns the adapter that the game picks for it, and withPlayer adds a login and a request
 * call that the test answers. Where a host would send notices, the fake keeps the game's handlers,
 * mostly in an object named heard, and the test fires them by hand. Time moves by pass and frames
 * or by replacing clock.date. Listeners and fields of GameApp that a test changes are put back at
 * its end.
 */
import { describe, expect, it, vi } from "vitest";
import { clock, engine, Label, Node, Sprite } from "../../../engine";
import { GameApp } from "../../../game/scripts/app/GameApp";
import { hosts } from "../../../game/scripts/platform/hosts";
import type { HostCode } from "../../../game/scripts/platform/PlatformJudge";
import { tryPlayIcon } from "../../../game/UIPrefabs/tryPlayIcon";
import { frames, put } from "../../engine/stage";
import { freshGame, install, logged, pass, toasts } from "./fakeHost";

// Registers the hooks that reset the game around the tests, so it has to be called at the top
// level and not inside a test.
freshGame();

/**
 * Both values contain the word "secret", so one search of the log finds either of them. The space
 * shows whether the code is encoded in the address, as secret%20code.
 */
const CODE = "secret code";
const OPEN_ID = "secret id";

interface Request {
	url: string;
	data?: Record<string, string>;
	success(reply: { data: unknown; statusCode: number }): void;
	fail(error: unknown): void;
}

/** A host with a player, whose services answer in this way. */
function withPlayer(code: HostCode, reply: (request: Request) => void, calls: object = {}) {
	const requests: Request[] = [];
	const host = install(code, {
		login: ({ success }: { success(result: object): void }) =>
			success({ code: CODE, anonymousCode: "anonymous" }),
		getAccountInfoSync: () => ({ miniProgram: { appId: "app" } }),
		getLaunchOptionsSync: () => ({
			scene: 1001,
			query: { from: "a" },
			extra: { appId: "app", launch_from: "" },
		}),
		request: (request: Request) => {
			// Recorded before it is answered, so a request that gets no reply is still seen.
			requests.push(request);
			reply(request);
		},
		...calls,
	});
	return { ...host, requests };
}

/**
 * Per host: the exact address asked for the player's id, and a good reply. The id sits in a
 * different place in each: openid, data.openid or open_id.
 */
const ACCOUNTS = [
	["wx", "https://game.test/api/wx/getOpenid?appid=app&code=secret%20code", { openid: OPEN_ID }],
	[
		"tt",
		"https://login.test/api/dy/getOpenid?appid=&code=secret%20code&anonymous_code=anonymous",
		{ data: { openid: OPEN_ID } },
	],
	["ks", "https://game.test/api/ks/getOpenid?appid=app&code=secret%20code", { open_id: OPEN_ID }],
] as const;

describe.each(ACCOUNTS)("a player on %s", (code, url, reply) => {
	it("is logged in, and what he does is reported", async () => {
		const uploadUserEvent = vi.fn();
		const { adapter, requests } = withPlayer(
			code,
			({ success }) => success({ data: reply, statusCode: 200 }),
			{
				uploadUserEvent,
			},
		);
		expect(requests[0]!.url).toBe(url);
		// Made while the player has no id yet, since the login is only through after the pass
		// below.
		adapter.reportAnalytics("level", "too early", "点击");
		await pass();
		expect(GameApp.dataManager.openId).toBe(OPEN_ID);
		if (code === "ks")
			expect(requests.at(-1)!.data).toMatchObject({ eventType: "0", gamecid: '{"from":"a"}' });
		else expect(uploadUserEvent.mock.calls).toEqual([[OPEN_ID, 0, 2]]);

		// From here the list must hold exactly one request: the report with an empty id sends
		// nothing, and the early one is not sent afterwards. No time passes before the check, so a
		// report goes out at once.
		requests.length = 0;
		adapter.reportAnalytics("level", "", "点击");
		adapter.reportAnalytics("level", "第一关", "点击");
		expect(requests.map((one) => [one.url, one.data])).toEqual([
			[
				"https://count.test/api/statistics/upload/data",
				{
					appId: "app",
					id: "第一关",
					state: "点击",
					openid: OPEN_ID,
					...(code !== "ks" && { event: "level" }),
				},
			],
		]);
		// Neither the login code nor the player's id may reach the console.
		expect(logged.join()).not.toContain("secret");
	});

	// The first reply holds a good id and fails by its status 500 alone. The failure carries the
	// login code in its message, so logging the bare error would break the last check.
	it.each([
		["an error reply", ({ success }: Request) => success({ data: reply, statusCode: 500 })],
		[
			"a reply without an id",
			({ success }: Request) => success({ data: { errcode: 40029 }, statusCode: 200 }),
		],
		["an empty reply", ({ success }: Request) => success({ data: null, statusCode: 200 })],
		["a failure", ({ fail }: Request) => fail({ errMsg: `no way to ${CODE}` })],
	])("is not logged in by %s", async (_what, answer) => {
		withPlayer(code, answer);
		await pass();
		expect(GameApp.dataManager.openId).toBe("");
		expect(logged.join()).not.toContain("secret");
	});

	it("is asked before a new version restarts the game", () => {
		const applyUpdate = vi.fn();
		// The update is announced twice; the player declines the first question and agrees to the
		// second, so the update is applied once.
		const choices = [{ confirm: false }, { confirm: true }];
		const { adapter } = withPlayer(code, () => {}, {
			getUpdateManager: () => ({ onUpdateReady: (fn: () => void) => [fn(), fn()], applyUpdate }),
			showModal: ({ success }: { success(choice?: object): void }) => success(choices.shift()),
		});
		adapter.onUpdateReady();
		expect(applyUpdate).toHaveBeenCalledOnce();
	});
});

it("30 seconds in another program earn a reward on WeChat", () => {
	const heard = { show: () => {}, hide: () => {} };
	install("wx", {
		onShow: (fn: () => void) => (heard.show = fn),
		onHide: (fn: () => void) => (heard.hide = fn),
	});
	const rewarded = vi.fn();
	GameApp.eventManager.on("tryPlayReward", rewarded);
	// Marks the absence as a visit to another program, the kind that can earn the reward.
	GameApp.dataManager.hideAppType = "shiwan";
	// The count of rewards is a running total: 29 seconds leave it at 0, and 30 seconds, the least
	// that is enough, bring it to 1.
	for (const [away, rewards] of [
		[29, 0],
		[30, 1],
	] as const) {
		heard.hide();
		// Worked out after the hide, so the time away is exactly 29,000 or 30,000 milliseconds
		// between the two notices. The clock then stands still, and the next round starts from
		// there.
		const now = clock.date() + away * 1000;
		clock.date = () => now;
		heard.show();
		frames(1);
		expect(rewarded).toHaveBeenCalledTimes(rewards);
	}
	GameApp.dataManager.hideAppType = "";
	GameApp.eventManager.remove("tryPlayReward");
});

it("a player who leaves for another program before the next frame is rewarded, too", () => {
	const heard = { show: () => {}, hide: () => {} };
	install("wx", {
		onShow: (fn: () => void) => (heard.show = fn),
		onHide: (fn: () => void) => (heard.hide = fn),
		navigateToMiniProgram: ({ success }: { success(): void }) => success(),
	});
	const rewarded = vi.fn();
	GameApp.eventManager.on("tryPlayReward", rewarded);
	hosts.openProgram("other", null, () => {
		GameApp.dataManager.hideAppType = "shiwan";
	});
	// No frame has passed since the program was opened, so the mark set in the callback must not
	// depend on one being run before the player is gone.
	heard.hide();
	const now = clock.date() + 30_000;
	clock.date = () => now;
	heard.show();
	frames(1);
	expect(rewarded).toHaveBeenCalledOnce();
	GameApp.dataManager.hideAppType = "";
	GameApp.eventManager.remove("tryPlayReward");
});

it("coming in from Douyin's side bar raises the reward", () => {
	let show = (_how: object) => {};
	install("tt", { onShow: (fn: typeof show) => (show = fn), onHide() {} });
	const heard = vi.fn();
	GameApp.eventManager.on("showSidebar", heard);
	GameApp.dataManager.configVo.isRewardState = 0;
	// An entry with an empty launch_from raises nothing; only "homepage" does, which is why one
	// event is expected from two notices.
	show({ launch_from: "" });
	show({ launch_from: "homepage" });
	expect(heard).toHaveBeenCalledOnce();
	expect(GameApp.dataManager).toMatchObject({ launch_from: "homepage", configVo: { isRewardState: 1 } });
	GameApp.eventManager.remove("showSidebar");
});

// tt and hw call back, so the answer follows the option called. On qq and bd the host calls
// nothing, and a random number decides: 0.7 still comes off, 0.71 does not.
it.each([
	["tt", true, "success", [true]],
	["tt", true, "fail", [false, "分享取消了"]],
	["hw", true, "success", [true]],
	["hw", true, "fail", [false, "分享取消"]],
	["qq", 0.7, "", [true]],
	["qq", 0.71, "", [false, "请分享给不同的好友"]],
	["bd", 0.7, "", [true]],
	["bd", 0.71, "", [false, "请分享给不同的好友"]],
] as const)("sharing on %s (%s, %s)", async (code, chance, outcome, answer) => {
	if (chance !== true) vi.spyOn(Math, "random").mockReturnValue(chance);
	// For the empty outcome there is no such option, so the host stays silent.
	const share = (options: Record<string, () => void>) => options[outcome]?.();
	const done = vi.fn();
	install(code, { shareAppMessage: share, serviceShare: share }).adapter.share(done);
	// The answer on qq and bd comes without the host's help, so time has to pass before it is
	// checked.
	await pass(2.1);
	expect(done.mock.calls).toEqual([answer]);
});

it("Douyin records a level and shares it once", async () => {
	const shares: Record<string, unknown>[] = [];
	const heard = { start: () => {}, stop: (_result: object) => {} };
	const recorder = {
		start: vi.fn(() => heard.start()),
		stop: vi.fn(() => heard.stop({ videoPath: "film" })),
		onStart: (fn: () => void) => (heard.start = fn),
		onStop: (fn: typeof heard.stop) => (heard.stop = fn),
	};
	const showToast = vi.fn();
	const { adapter } = install("tt", {
		getGameRecorderManager: () => recorder,
		showToast,
		shareAppMessage: (options: Record<string, unknown>) => shares.push(options),
	});
	adapter.startRecord();
	// The first recording is still running, so a second start must not reach the recorder.
	adapter.startRecord();
	expect(recorder.start).toHaveBeenCalledOnce();
	// After 2 seconds the end is refused with a toast and the recorder runs on; 2 more bring the
	// recording over the 3 seconds it needs.
	await pass(2);
	adapter.endRecord();
	expect(recorder.stop).not.toHaveBeenCalled();
	expect(showToast).toHaveBeenCalledWith({ title: "录屏时间不能少于3秒", icon: "none" });
	await pass(2);
	adapter.endRecord();
	expect(adapter.isRecording()).toBe(false);

	const done = vi.fn();
	// Asks for a share, then answers the newest request in the way named.
	const decide = (how: string, value?: object) => {
		adapter.shareRecordVideo(done);
		(shares.at(-1)![how] as (value?: object) => void)(value);
	};
	decide("fail", { errNo: 21105 });
	decide("fail", {});
	decide("success");
	decide("success");
	expect(toasts).toEqual(["录屏失败:录屏时长低于3秒", "分享失败：玩家取消分享"]);
	// A failed share keeps the recording for the next try, so three requests go out as "video".
	// After the first success the recording is used up, and the fourth is a share without a
	// channel, which still answers true.
	expect(shares.map((one) => one["channel"])).toEqual(["video", "video", "video", undefined]);
	expect(done.mock.calls.map(([ok]) => ok)).toEqual([false, false, true, true]);
});

it.each([
	["that the host tells of", { isRecording: false }, 0],
	["with an error", {}, 0],
	["in silence at its limit", {}, 300],
])("a recording on Douyin that ends %s is followed by another", async (_what, told, time) => {
	const heard = { start: () => {}, error: () => {} };
	const recorder = {
		...told,
		start: vi.fn(() => heard.start()),
		onStart: (fn: () => void) => (heard.start = fn),
		onStop() {},
		onError: (fn: () => void) => (heard.error = fn),
	};
	const { adapter } = install("tt", { getGameRecorderManager: () => recorder });
	adapter.startRecord();
	// In the first two cases the error handler is called; in the last nothing is heard for 300
	// seconds, and the recording must count as over all the same. Otherwise the second start would
	// be swallowed.
	if (time) await pass(time);
	else heard.error();
	adapter.startRecord();
	expect(recorder.start).toHaveBeenCalledTimes(2);
});

it("Kuaishou publishes the last recording, and only tells of a share that came off", () => {
	const heard: Record<string, (result?: object) => void> = {};
	const errors = [{ code: 1 }, null];
	const publishVideo = vi.fn(({ callback }) => callback(errors.shift()));
	const recorder = {
		on: (event: string, fn: () => void) => (heard[event] = fn),
		start: () => heard["start"]!(),
		stop: () => heard["stop"]!({ videoID: "film" }),
		publishVideo,
	};
	const { adapter } = install("ks", { getGameRecorder: () => recorder });
	adapter.startRecord();
	adapter.endRecord();
	// The recording now running has no video yet, so both shares must publish "film", the one that
	// ended before it.
	adapter.startRecord();
	const done = vi.fn();
	// Loops over a copy because publishVideo shifts the list: over the list itself, the first turn
	// would leave one entry and the loop would stop after a single share.
	for (const _error of [...errors]) adapter.shareRecordVideo(done);
	expect(publishVideo.mock.calls.map(([what]) => what.video)).toEqual(["film", "film"]);
	// The share that met an error is not answered with false; it gives no answer.
	expect(done.mock.calls).toEqual([[true]]);
});

it("Huawei hears of each play period", () => {
	const heard = { show: () => {}, hide: () => {} };
	const events: string[] = [];
	// 900 milliseconds past the second: the expected 1700000000 shows that the time is cut down,
	// as rounding would give 1700000001.
	clock.date = () => 1_700_000_000_900;
	install("hw", {
		onShow: (fn: () => void) => (heard.show = fn),
		onHide: (fn: () => void) => (heard.hide = fn),
		submitPlayerEvent: (event: { eventType: string; eventId: string; success(reply: object): void }) => {
			events.push(`${event.eventType} ${event.eventId}`);
			event.success({ transactionId: "play" });
		},
	});
	// A hide with no period open and a show within an open one send nothing. So the first hide,
	// the second show and the repeated hide are dropped, leaving begin, end, begin. The end
	// carries the id that the host returned for the beginning.
	for (const notice of ["hide", "show", "show", "hide", "hide", "show"] as const) heard[notice]();
	expect(events).toEqual(["GAMEBEGIN 1700000000", "GAMEEND play", "GAMEBEGIN 1700000000"]);
});

describe("what screens ask of a host directly", () => {
	it.each([
		[
			"there",
			{ checkScene: (options: { success(r: object): void }) => options.success({ isExist: true }) },
			true,
		],
		["not there", { checkScene: (options: { success(r: object): void }) => options.success({}) }, false],
		["a failure", { checkScene: (options: { fail(): void }) => options.fail() }, false],
		["no such call", {}, false],
		["silence", { checkScene() {} }, false],
	])("the side bar: %s", async (_what, host, expected) => {
		vi.stubGlobal("tt", host);
		const answer = vi.fn();
		hosts.hasSidebar(answer);
		// Long enough for the silent host, where the answer must come from a time limit. The whole
		// list is compared, so a host that did answer must not be followed by a second one.
		await pass(5.1);
		expect(answer.mock.calls).toEqual([[expected]]);
	});

	// 2.32.1 is the first version that is asked, so 2.32.0 is too old whatever the player would
	// choose. A version of two parts such as 3.0 must be understood as well, and "ban" is passed
	// on as "forbidden".
	it.each([
		["2.32.0", "accept", "too old"],
		["2.32.1", "accept", "accept"],
		["3.0", "ban", "forbidden"],
	])("a subscription in version %s with %s", async (SDKVersion, choice, expected) => {
		vi.stubGlobal("wx", {
			getSystemInfoSync: () => ({ SDKVersion }),
			requestSubscribeSystemMessage: ({ success }: { success(result: object): void }) =>
				success({ SYS_MSG_TYPE_WHATS_NEW: choice }),
		});
		const answer = vi.fn();
		hosts.subscribe(answer);
		await pass();
		expect(answer.mock.calls).toEqual([[expected]]);
	});

	it("the game club lies over its node", () => {
		const createGameClubButton = vi.fn(() => ({ show() {}, hide() {} }));
		vi.stubGlobal("wx", {
			getSystemInfoSync: () => ({ screenWidth: 375, screenHeight: 667 }),
			createGameClubButton,
		});
		const node = new Node("club", 100, 50);
		engine.scene.addChild(node);
		// The node's position is its centre, counted from the bottom, and the button's from the
		// top left. At half size the screen's 667 are 1334 units: 1334 - 1234 = 100 gives 50 from
		// the top, less half the height of 25 makes 37.5. Across, 100 gives 50, less 25 makes 25.
		node.setPosition(100, 1234);
		hosts.createGameClub(node)?.show();
		expect(createGameClubButton).toHaveBeenCalledWith({
			icon: "green",
			style: { left: 25, top: 37.5, width: 50, height: 25 },
		});
	});

	it("without a host the answer is no", async () => {
		const answers = vi.fn();
		for (const ask of [hosts.hasSidebar, hosts.openSidebar, hosts.isSubscribed, hosts.isInPlayersList])
			ask(answers);
		hosts.copyText("text", answers);
		hosts.openProgram("program", null, answers);
		hosts.openCustomerService();
		hosts.exit();
		// Takes the listener off again at once. It adds no answer: the six expected are the four
		// questions, copyText and openProgram.
		hosts.onReturn(answers)();
		expect(hosts.createGameClub(new Node("club"))).toBeNull();
		await pass();
		expect(answers.mock.calls).toEqual(Array(6).fill([false]));
	});
});

it("offers the other programs of WeChat's list that can be shown and opened", () => {
	// The path may be null or absent altogether, while a missing name or one that is not text
	// drops the entry. That leaves the last two of the six.
	const whole = { gameElect: "id", gamePath: null, gameName: "name", gameUrl: "https://game.test/icon.png" };
	const { gamePath: _path, ...pathless } = whole;
	const list = [null, "id", { ...whole, gameName: 7 }, { gameElect: "id" }, whole, pathless];
	vi.spyOn(GameApp.assetsManager, "loadRemotePicture").mockImplementation(() => {});
	// The screen stands before the list has come.
	const icon = put("tryPlayIcon");
	Object.assign(icon.add(tryPlayIcon), {
		iconSprite: put("icon", icon).add(Sprite),
		nameLabel: put("name", icon).add(Label),
	});
	frames(2);
	expect(icon.active).toBe(false);
	// The list comes only after the icon was found hidden, so the icon must notice it later by
	// itself. Other requests get an empty reply.
	withPlayer("wx", ({ url, success }) =>
		success({ data: url.endsWith("findGameLoc") ? { data: list } : {}, statusCode: 200 }),
	);
	frames(3);
	expect(GameApp.dataManager.wonderfulGameArray).toEqual([whole, pathless]);
	expect([icon.active, icon.get(tryPlayIcon)?.data]).toEqual([true, whole]);
	// The list lives in GameApp and would otherwise be there for a later test.
	GameApp.dataManager.wonderfulGameArray = [];
});
