import { describe, expect, it, vi } from "vitest";
import { clock, engine, touches } from "../../../engine";
import { GameApp } from "../../../game/scripts/app/GameApp";
import { AdapterBase } from "../../../game/scripts/platform/AdapterBase";
import type { AdapterWX } from "../../../game/scripts/platform/adapters/AdapterWX";
import { PlatformConfig } from "../../../game/scripts/platform/PlatformConfig";
import type { HostCode } from "../../../game/scripts/platform/PlatformJudge";
import { PlatformNotify } from "../../../game/scripts/platform/PlatformNotify";
import { FakeAdvert, freshGame, install, logged, pass, start, toasts } from "./fakeHost";

freshGame();

const VIDEO = "createRewardedVideoAd";
const EARLY = "观看完整视频广告才能获得奖励";
const EARLY_QUICK = "观看完整视频才能获得奖励";
const NONE = "暂无广告";

interface Case {
	/** Answers to a video that was closed early, and to one that closed without a word. */
	early: string | true;
	silent: string | true;
	none?: string;
	/** Answers to a watched one. */
	earned?: unknown[];
}

/** What sets the hosts' videos apart; null: they are so unlike the others that they have tests of their own. */
const HOSTS: Readonly<Record<HostCode, Case | null>> = {
	wx: { early: EARLY, silent: true, none: "当前暂无广告，请稍后重试" },
	tt: { early: EARLY, silent: true },
	ks: { early: EARLY, silent: true },
	qq: { early: EARLY, silent: EARLY },
	vivo: { early: EARLY_QUICK, silent: EARLY_QUICK, earned: [true, null] },
	oppo: { early: EARLY_QUICK, silent: EARLY_QUICK, earned: [true, null] },
	hw: { early: EARLY, silent: EARLY },
	mz: { early: true, silent: true, earned: [true, null] },
	bd: { early: EARLY, silent: true },
};

const CASES = (Object.keys(HOSTS) as HostCode[]).flatMap((code) => {
	const host = HOSTS[code];
	return host ? [{ code, ...host }] : [];
});

describe.each(CASES)("a rewarded video on $code", ({ code, early, silent, none = NONE, earned = [true] }) => {
	const answerOf = (outcome: string | true) => (outcome === true ? earned : [false, outcome]);
	/** Asks for a video, lets the host do something, and gives back all answers. */
	async function play(
		prepare: (advert: FakeAdvert) => void,
		end?: (advert: FakeAdvert, answers: unknown[][]) => void | Promise<void>,
		time = 0.2,
	) {
		const host = install(code);
		// Kuaishou makes its advert for the first request.
		if (code === "ks") {
			host.adapter.showVideo({}, () => {});
			await pass();
			host.advert(VIDEO).tell("close");
			await pass();
		}
		const advert = host.advert(VIDEO);
		await pass(3);
		prepare(advert);
		const done = vi.fn();
		host.adapter.showVideo({}, done);
		await pass(time);
		await end?.(advert, done.mock.calls);
		await pass();
		return done.mock.calls;
	}
	/** Whether the game's own timers run. */
	function isRunning(): boolean {
		const update = vi.fn();
		const stop = engine.during("tweens", update);
		engine.step(1 / 60);
		stop();
		return update.mock.calls.length > 0;
	}

	it.each([
		["watched", { isEnded: true }, true],
		["closed early", { isEnded: false }, early],
		["closed without a word", undefined, silent],
	] as const)("%s", async (_what, result, outcome) => {
		const calls = await play(
			() => {},
			(advert) => advert.tell("close", result),
		);
		expect(calls).toEqual([answerOf(outcome)]);
		expect(toasts).toEqual([]);
		expect(isRunning()).toBe(true);
	});

	it("is loaded again when it is refused", async () => {
		const calls = await play(
			(advert) => {
				if (code !== "mz") advert.shows = ["refused"];
			},
			(advert) => advert.tell("close", { isEnded: true }),
		);
		expect(calls).toEqual([answerOf(true)]);
	});

	it.each([
		["refused and not to be had", ["refused"], ["refused"], 0.2],
		["refused twice", ["refused", "refused"], [], 0.2],
		["never begun", ["silent"], ["silent"], 16],
	] as const)("%s: player and caller are told", async (_what, shows, loads, time) => {
		const calls = await play(
			(advert) => Object.assign(advert, { shows: [...shows], loads: [...loads] }),
			undefined,
			time,
		);
		expect(calls).toEqual([answerOf(none)]);
		expect(toasts).toEqual([none]);
		expect(isRunning()).toBe(true);
	});

	it("that fails on a host which promises nothing: player and caller are told", async () => {
		const calls = await play(
			(advert) => {
				for (const call of [advert.show, advert.load]) call.mockReturnValue(undefined as never);
			},
			(advert) => advert.tell("error"),
		);
		expect(calls).toEqual([answerOf(none)]);
		expect(toasts).toEqual([none]);
	});

	it("whose last picture stays open for minutes earns all the same, and meanwhile the game stands", async () => {
		const calls = await play(
			() => {},
			(advert, answers) => {
				expect([answers, isRunning()]).toEqual([[], false]);
				advert.tell("close", { isEnded: true });
			},
			300,
		);
		expect(calls).toEqual([answerOf(true)]);
		expect([toasts, isRunning()]).toEqual([[], true]);
	});

	it("that begins when nobody expects it any more still earns", async () => {
		let begin = () => {};
		const calls = await play(
			(advert) => advert.show.mockReturnValueOnce(new Promise((done) => (begin = done))),
			async (advert, answers) => {
				expect([answers, isRunning()]).toEqual([[answerOf(none)], true]);
				begin();
				await pass(30);
				expect(isRunning()).toBe(false);
				advert.tell("close", { isEnded: true });
			},
			16,
		);
		expect(calls).toEqual([answerOf(none), answerOf(true)]);
		expect(isRunning()).toBe(true);
	});

	it("of whose end the host says nothing: the game goes on when it is touched", async () => {
		const touch = () => touches.down(0, { x: 0, y: 0 });
		const calls = await play(
			() => {},
			async (advert, answers) => {
				// This one was meant for what the video has just covered.
				touch();
				await pass(30);
				expect([answers, isRunning()]).toEqual([[], false]);
				touch();
				await pass(1.1);
				expect([answers, isRunning()]).toEqual([[answerOf(none)], true]);
				for (let i = 0; i < 2; i++) advert.tell("close", { isEnded: true });
			},
		);
		expect(calls).toEqual([answerOf(none), answerOf(true)]);
	});

	it("without a unit id is never asked for", async () => {
		PlatformConfig[code].videoId = "";
		const { adapter, adverts } = install(code);
		const done = vi.fn();
		adapter.showVideo({}, done);
		expect(done.mock.calls).toEqual([answerOf(none)]);
		await pass(5);
		expect(adverts(VIDEO)).toEqual([]);
	});

	it("on a host that lacks every call answers, and so does the rest", async () => {
		const adapter = start(code, code === "oppo" ? { setLoadingProgress() {} } : {});
		const done = vi.fn();
		adapter.showVideo({}, done);
		const others = Object.getOwnPropertyNames(AdapterBase.prototype).filter(
			(name) => !["constructor", "showVideo", "vibrate"].includes(name),
		) as "hideBanner"[];
		for (const name of others) adapter[name]();
		await pass(3);
		expect(done.mock.calls).toEqual([answerOf(none)]);
	});
});

it.each(["oppo", "hw"] as const)(
	"%s has the first video fetched at the start, and each next one",
	async (code) => {
		const { advert } = install(code);
		await pass();
		expect(advert(VIDEO).load).toHaveBeenCalledOnce();
		advert(VIDEO).tell("close");
		expect(advert(VIDEO).load).toHaveBeenCalledTimes(2);
	},
);

it.each(["wx", "oppo"] as const)("a double tap on %s plays one video and earns one reward", async (code) => {
	const { adapter, advert } = install(code);
	const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
	adapter.showVideo({}, first);
	adapter.showVideo({}, second);
	await pass();
	expect(advert(VIDEO).show).toHaveBeenCalledOnce();
	advert(VIDEO).tell("close", { isEnded: true });
	await pass();
	expect([first.mock.calls, second.mock.calls]).toEqual([
		[[true, ...(code === "oppo" ? [null] : [])]],
		[[false]],
	]);
	// No video answers for this one, so it is refused rather than left waiting.
	adapter.showVideo({}, third);
	await pass();
	expect(third.mock.calls).toEqual([[false, expect.any(String)]]);
});

it.each([
	["still silent", ["silent", "silent"], 3, 2],
	["silent, and then has no more", ["silent", "refused", "silent"], 3, 3],
	["playing it", [], 3, 1],
	["asked by a double tap", ["silent"], 0.3, 1],
] as const)(
	"whoever asks last is answered, and asks a host again that is silent: one that is %s",
	async (_what, shows, time, asked) => {
		const { adapter, advert } = install("vivo");
		const [first, last] = [vi.fn(), vi.fn()];
		advert(VIDEO).shows = [...shows];
		adapter.showVideo({}, first);
		await pass(time);
		adapter.showVideo({}, last);
		await pass(1);
		expect(advert(VIDEO).show).toHaveBeenCalledTimes(asked);
		advert(VIDEO).tell("close", { isEnded: true });
		await pass();
		expect([first.mock.calls, last.mock.calls]).toEqual([[[false]], [[true, null]]]);
	},
);

it("the two seconds in which OPPO takes a request for a slip count from the last one", async () => {
	const { adapter, advert } = install("oppo");
	advert(VIDEO).shows = ["silent", "silent", "silent"];
	for (const time of [2.1, 1, 1.2]) {
		adapter.showVideo({}, () => {});
		await pass(time);
	}
	expect(advert(VIDEO).show).toHaveBeenCalledTimes(2);
	adapter.showVideo({}, () => {});
	expect(advert(VIDEO).show).toHaveBeenCalledTimes(3);
});

it("GM mode grants videos at once on WeChat and Douyin", () => {
	GameApp.dataManager.isOpenGM = true;
	for (const code of ["wx", "tt"] as const) {
		const done = vi.fn();
		install(code).adapter.showVideo({}, done);
		expect(done.mock.calls).toEqual([[true, "GM"]]);
	}
});

const BANNER = "createBannerAd";

/** Who tells a banner's size, which heights are told for a first show and a hide, and who is shown after a refusal. */
const BANNERS = [
	["wx", "real", [100, 0], "a new one"],
	["tt", "told", [100, 100, 0], "the same"],
	["qq", "told", [124, 0], "the same"],
	["vivo", "told", [100, 0], "a new one"],
	["oppo", "style", [100, 0], "the same"],
	["mz", "style", [100, 0], "the same"],
	["bd", "real", [100, 100, 0], "the same"],
] as const;

describe.each(BANNERS)("a banner on %s", (code, fits, expected, successor) => {
	function heights(): number[] {
		const list: number[] = [];
		PlatformNotify.removeObserver("BANNER_SHOW_HEIGHT", "test");
		PlatformNotify.addObserver("BANNER_SHOW_HEIGHT", ({ height }) => list.push(height), "test");
		return list;
	}

	it("stands at the bottom in the middle, and hides", async () => {
		const told = heights();
		const { adapter, adverts } = install(code);
		adapter.showBanner();
		const banner = adverts(BANNER)[0]!;
		banner.resize(300, 50, fits);
		await pass();
		expect(banner.style).toMatchObject({ left: 37.5, top: 617 });
		adapter.hideBanner();
		expect(banner.hide).toHaveBeenCalledOnce();
		expect(told).toEqual(expected);
	});

	it("that is a little aside is moved where the host measures both margins, and one that isn't there isn't removed", async () => {
		const { adapter, adverts } = install(code);
		const isQuickGame = ["vivo", "oppo", "mz"].includes(code);
		adapter.showBanner();
		const banner = adverts(BANNER)[0]!;
		banner.resize(300, 50, fits);
		Object.assign(banner.style, { left: 34.5, top: 615 });
		banner.resize(300, 50, fits);
		expect(banner.style).toMatchObject(isQuickGame ? { left: 37.5, top: 617 } : { left: 34.5, top: 615 });
		if (!isQuickGame) return;
		banner.tell("close");
		adapter.hideBanner({ tryDestroy: true });
		expect(adverts(BANNER)).toHaveLength(1);
	});

	it("that was refused is followed at the next request", async () => {
		const { adapter, adverts } = install(code);
		adapter.showBanner();
		await pass();
		const refused = adverts(BANNER)[0]!;
		refused.shows = ["refused"];
		adapter.showBanner();
		await pass();
		refused.show.mockClear();
		const before = adverts(BANNER).length;
		adapter.showBanner();
		await pass();
		expect(refused.show.mock.calls.length).toBe(successor === "the same" ? 1 : 0);
		expect(adverts(BANNER).at(-1)!.show.mock.calls.length).toBe(code === "qq" ? 0 : 1);
		expect(adverts(BANNER).length - before).toBe(code === "wx" ? 1 : 0);
	});

	it("is made anew when it is hidden for good", async () => {
		const { adapter, adverts } = install(code);
		adapter.showBanner();
		await pass();
		adapter.hideBanner({ tryDestroy: true });
		await pass(3);
		expect(adverts(BANNER)[0]!.destroy).toHaveBeenCalledOnce();
		expect(adverts(BANNER).at(-1)!.show).not.toHaveBeenCalled();
	});

	it("without a unit id is never asked for, nor tried for ever", async () => {
		const block = PlatformConfig[code];
		Object.assign(
			block,
			code === "wx" ? { bottomBannerId: [] } : { bannerId: "", bottomBannerId: "", ruinsBannerId: "" },
		);
		const { adapter, adverts } = install(code);
		const after = vi.spyOn(clock, "after");
		adapter.showBanner();
		await pass(10);
		expect(adverts(BANNER)).toEqual([]);
		expect(after.mock.calls.length).toBeLessThan(2);
		const skips = logged.filter((line) => line.includes("bannerId"));
		if (code === "vivo") expect(skips).toEqual(Array(3).fill('["bannerId未设置，跳过创建"]'));
	});
});

it.each([
	["vivo", 1, 1],
	["vivo", 2, 0],
	["oppo", 1, 1],
	["mz", 4, 1],
] as const)("a banner that %s could not make %d times is tried again", async (code, failures, shown) => {
	const banners: FakeAdvert[] = [];
	let calls = 0;
	const { adapter } = install(code, {
		createBannerAd: (unit: object) => {
			if (calls++ < failures) throw new Error("not now");
			banners.push(new FakeAdvert(unit));
			return banners[0];
		},
	});
	adapter.showBanner();
	await pass(10);
	expect(banners.map((banner) => banner.show.mock.calls.length)).toEqual([shown]);
});

it("Douyin's banner is told to be as high as the host has last said, and a hidden one takes no room", async () => {
	const told: number[] = [];
	PlatformNotify.addObserver("BANNER_SHOW_HEIGHT", ({ height }) => told.push(height), "Douyin");
	const { adapter, advert } = install("tt");
	adapter.showBanner();
	await pass();
	advert(BANNER).resize(300, 50, "told");
	adapter.hideBanner({ tryDestroy: true });
	advert(BANNER).resize(300, 60, "told");
	expect(told).toEqual([0, 100, 0]);
	adapter.showBanner();
	await pass();
	expect(told.at(-1)).toBe(120);
	PlatformNotify.removeObserver("BANNER_SHOW_HEIGHT", "Douyin");
});

it("a banner of a new width settles first, and stays away when it is hidden meanwhile", async () => {
	const { adapter, advert } = install("tt");
	adapter.showBanner({ width: 0.5 });
	const banner = advert("createBannerAd");
	await pass(1);
	expect(banner.style.width).toBeCloseTo(187.5);
	expect(banner.show).not.toHaveBeenCalled();
	adapter.hideBanner();
	await pass(2);
	expect(banner.show).not.toHaveBeenCalled();
	adapter.showBanner({ width: 0.6 });
	await pass(2.1);
	expect(banner.show).toHaveBeenCalledOnce();
});

it.each(["qq", "bd"] as const)(
	"a banner that %s first makes for a request is shown at once, whatever its width",
	async (code) => {
		const { adapter, advert } = install(code);
		adapter.hideBanner({ tryDestroy: true });
		advert(BANNER).tell("close");
		adapter.showBanner({ width: 0.5 });
		await pass(0.1);
		expect(advert(BANNER).style.width).toBeCloseTo(187.5);
		expect(advert(BANNER).show).toHaveBeenCalledOnce();
	},
);

it.each([
	["wx", "createInterstitialAd", 1],
	["tt", "createInterstitialAd", 1],
	["ks", "createInterstitialAd", 2],
	["mz", "createInsertAd", 1],
] as const)("an interstitial on %s", async (code, call, made) => {
	const { adapter, adverts } = install(code);
	adapter.showInterstitialAd();
	await pass();
	expect(adverts(call)[0]!.show).toHaveBeenCalledOnce();
	adverts(call)[0]!.tell("close");
	expect(adverts(call)).toHaveLength(made);
	adapter.showInterstitialAd();
	await pass();
	expect(adverts(call).at(-1)!.show).toHaveBeenCalledTimes(3 - made);
});

it("Kuaishou follows up an interstitial that it refuses or that fails, and says when the app is too old", async () => {
	const error = vi.spyOn(console, "error").mockReturnValue();
	const { adapter, adverts, advert } = install("ks");
	const AD = "createInterstitialAd";
	advert(AD).show.mockRejectedValue({ code: -10005 });
	adapter.showInterstitialAd();
	await pass();
	expect([adverts(AD).length, advert(AD).show.mock.calls.length]).toEqual([2, 1]);
	expect(error.mock.calls).toEqual([
		[expect.stringContaining("show interstitial ad failed"), { code: -10005 }],
		["当前app版本不支持插屏广告"],
	]);
	// The one that stands in for a failed one is the last.
	for (let i = 0; i < 3; i++) advert(AD).tell("error");
	expect(adverts(AD)).toHaveLength(3);
});

it("Huawei's native adverts come by a load of their own, and a failure brings none", async () => {
	const { adapter, advert } = install("hw");
	const native = advert("createNativeAd");
	const answers = vi.fn();
	const ask = () => adapter.getNativeAdInfo({ pos: "banner", asyncCb: (one) => answers(one?.info ?? null) });
	native.load.mockImplementation(async () => native.tell("load", { adList: ["first", "second"] }));
	expect(ask()).toBeNull();
	native.load.mockImplementation(async () => native.tell("error"));
	ask();
	expect(answers.mock.calls).toEqual([["first"], [null]]);
	const failure = logged.find((line) => line.includes("native load失败"));
	expect(failure).toContain("banner");
	adapter.showBanner();
	await pass();
	expect(logged.join()).toContain("没有拉取到native的数据，所以banner不显示了");
});

it("the console has what a host says of its adverts as text, without ids and tokens", () => {
	const { advert } = install("hw");
	const [native, video] = [advert("createNativeAd"), advert("createRewardedVideoAd")];
	native.tell("load", { adList: [{ title: "茶", adId: "secret", accessToken: "secret" }] });
	native.tell("error", { errCode: 3 });
	video.tell("error", new Error("no network"));
	const said = logged.map((line) => JSON.parse(line) as unknown[]);
	expect(said).toContainEqual(["native load成功 ", '{"adList":[{"title":"茶"}]}', "banner"]);
	expect(said).toContainEqual(["native load失败", '{"errCode":3}', "banner"]);
	expect(said).toContainEqual(["video onError", '{"message":"no network"}']);
	expect(logged.join()).not.toContain("secret");
});

it("nobody is registered for a notice without a function", () => {
	const { addObserver, removeObserver, postNotice } = PlatformNotify;
	expect(() => addObserver(null as never, () => {}, "test")).toThrow("key  cant be null");
	expect(() => addObserver("ON_SHOW", null as never, "test")).toThrow("fun  cant be null");
	expect(() => addObserver("ON_SHOW", () => {}, null)).toThrow("target  cant be null");
	expect(() => removeObserver("ON_SHOW", null)).toThrow("target must not be null");
	postNotice("ON_SHOW", null);
});

it("what else WeChat lays over the game is shown once it is there, and hidden", async () => {
	const { adapter, adverts, advert } = install("wx");
	adapter.showGridAd();
	expect(adverts("createGridAd")).toEqual([]);
	(adapter as AdapterWX).createGridAd();
	adapter.showGridAd();
	expect(advert("createGridAd").show).toHaveBeenCalledOnce();
	const onClose = vi.fn();
	adapter.showCustomAd({ showImmediately: true, onClose });
	const custom = advert("createCustomAd");
	custom.tell("load");
	adapter.hideCustomAd();
	expect([custom.show.mock.calls.length, custom.hide.mock.calls.length]).toEqual([1, 1]);
	custom.tell("close");
	await pass(1.1);
	expect([onClose.mock.calls.length, custom.destroy.mock.calls.length]).toEqual([1, 1]);
});

it.each([
	["wx", "WX"],
	["tt", "TT"],
	["qq", "QQ"],
	["vivo", "Vivo"],
	["oppo", "Oppo"],
	["mz", "MZ"],
	["bd", "BD"],
] as const)("the adapter for %s tells the host's place for a rectangle", (code, name) => {
	const type = install(code).adapter.constructor as unknown as Record<
		string,
		typeof AdapterWX.convertToWXStyle
	>;
	expect(type[`convertTo${name}Style`](375, 50, 375, 100)).toEqual({
		left: 93.75,
		top: 617,
		width: 187.5,
		height: 50,
	});
});

it.each(["vivo", "oppo"] as const)(
	"%s is asked for a native banner again when there was none",
	async (code) => {
		const { adapter, adverts, advert } = install(code);
		await pass();
		while (adapter.getNativeAdInfo({ pos: "banner" }));
		const loads = () => adverts("createNativeAd").reduce((sum, { load }) => sum + load.mock.calls.length, 0);
		const before = loads();
		adapter.showBanner({ type: "native" });
		expect([loads() - before, advert(BANNER).show.mock.calls.length]).toEqual([1, 1]);
	},
);

it.each(["vivo", "oppo", "mz"] as const)("a native advert on %s is given out once", async (code) => {
	const { adapter } = install(code);
	expect(adapter.getNativeAdInfo({ pos: "banner" })).toBeNull();
	await pass(5.1);
	expect(adapter.getNativeAdInfo({ pos: "banner" })).toMatchObject({ info: "entry", native: { adList: [] } });
	expect(adapter.getNativeAdInfo({ pos: "banner" })).toBeNull();
	adapter.tryLoadNativeAdInfo({ pos: "banner" });
	await pass();
	expect(adapter.getNativeAdInfo({ pos: "banner" })).toMatchObject({ info: "entry" });
});

it.each([
	[
		"wx",
		"login showShareMenu onShareAppMessage onShareTimeline video banner interstitial request onShow onHide",
	],
	["tt", "login showShareMenu onShareAppMessage video onShow onHide interstitial"],
	["ks", "login interstitial"],
	["qq", "showShareMenu onShareAppMessage video banner banner"],
	["vivo", "video banner native"],
	["oppo", "loadingComplete setLoadingProgress video banner native native"],
	["hw", "gameLoginWithReal onShow onHide requestConsentUpdate video native"],
	["mz", "video banner native insert"],
	["bd", "showShareMenu onShareAppMessage video"],
] as const)("what is done on %s at the start, in this order", (code, expected) => {
	const calls: string[] = [];
	const absent = code === "oppo" ? ["uma"] : ["uma", "setLoadingProgress"];
	const host = new Proxy(
		{},
		{
			get: (_host, name: string) =>
				absent.includes(name) ? undefined : (unit: object) => [new FakeAdvert(unit), calls.push(name)][0],
		},
	);
	start(code, host);
	const words = calls
		.filter((name) => !name.startsWith("get"))
		.map((name) => name.replace(/^create(Rewarded)?(\w+)Ad$/, (_all, _kind, what) => what.toLowerCase()));
	expect(words.join(" ")).toBe(expected);
});
