/*
 * Runs the game on Huawei's hbs object: it logs the player in, reports play periods, and shows
 * videos and native adverts. The periods hang on one shared value, transactionId, which the host
 * hands out at the begin, the heartbeat sends along and the end gives back. As the host has no
 * banners, showBanner asks getNativeAdInfo for a native advert, which is shown once the callback
 * brings one.
 */
import { clock } from "../../../../engine";
import type { BannerOptions, NativeAdvert, NativeRequest, Outcome } from "../AdapterBase";
import { HostAdapter } from "../HostAdapter";
import { hosts } from "../hosts";
import type { NativeAdvertSource } from "../hosts/common";
import { hbs } from "../hosts/hbs";
import { PlatformConfig } from "../PlatformConfig";
import { PlatformNotify } from "../PlatformNotify";
import { attempt } from "../shared/attempt";
import { forConsole } from "../shared/forConsole";
import { NativeAdverts } from "../shared/NativeAdvert";
import { hasNativeBanner, hideNativeBanner, showNativeBanner } from "../shared/nativeBanner";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { offerShortcut } from "../shared/shortcut";

const config = PlatformConfig.hw;

/** Milliseconds between two signs that somebody is still playing. */
const HEARTBEAT = 15 * 60_000;
/** In design units. */
const BANNER_HEIGHT = 102;

/** Hears whether an advert could be made: only then can it be loaded. */
const whenMade = (what: string, then?: () => void, ...slot: string[]) => ({
	// The follow-up runs only here, so a failed creation starts no load. The video passes its load
	// as `then`; native adverts pass undefined and only log.
	success: () => {
		console.info(`${what}创建成功`, ...slot);
		then?.();
	},
	fail: (...why: unknown[]) => console.info(`${what}创建失败`, ...why, ...slot),
});

const NATIVE_LINES = { loaded: "native load成功 ", failed: "native load失败" };

/** Huawei. */
export class AdapterHW extends HostAdapter {
	private readonly host = hbs();
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId, load) => this.host.createRewardedVideoAd({ adUnitId, ...whenMade("video", load) }),
		isWatched: watched.onlyWhenTold,
		loadsNext: true,
		lines: { loaded: "video onLoad", failed: "video onError" },
	});
	/**
	 * Keyed by the position names in the settings, by which getNativeAdInfo finds the adverts
	 * later.
	 */
	private readonly natives = new Map(
		Object.entries(config.nativeIds).map(([pos, unit]) => [
			pos,
			new NativeAdverts(unit, (adUnitId) => this.makeNative(adUnitId, pos), NATIVE_LINES, pos),
		]),
	);
	/** The host's id for the running play period; empty: none runs. */
	private transactionId = "";

	constructor() {
		super();
		const { host } = this;
		attempt("the login", () => host.gameLoginWithReal({ forceLogin: 0, appid: config.appId, complete() {} }));
		attempt("telling when it comes and goes", () => {
			host.onShow(() => this.beginPeriod());
			host.onHide(() => this.endPeriod());
		});
		// 15 * 60,000 ms makes 900,000 ms, a quarter of an hour. The id is read anew at each tick,
		// so the sign carries that of the period running then.
		clock.every(HEARTBEAT, () =>
			attempt("a sign of play", () =>
				host.getPlayerExtraInfo({ transactionId: this.transactionId, success() {}, fail() {} }),
			),
		);
		attempt("asking for consent", () =>
			host.requestConsentUpdate?.({
				success: (reply) => {
					console.info("询问用户意见状态", forConsole(reply));
					host.setConsentStatus(reply.consentStatus);
				},
				fail: (error) => console.info("requestConsentUpdate fail data ", forConsole(error)),
			}),
		);
		this.video.prepare();
		// No refill() follows as on OPPO, since adverts are fetched here only on request.
		for (const native of this.natives.values()) native.prepare();
		console.info("AdapterHW 初始化成功了");
	}

	// ---- play periods

	private beginPeriod(): void {
		if (this.transactionId) return;
		console.info("onShow");
		// The event id is the time in whole seconds, as text: a clock reading of 1700000123456
		// gives "1700000123".
		attempt("a play period", () =>
			this.host.submitPlayerEvent({
				eventType: "GAMEBEGIN",
				eventId: `${Math.floor(clock.date() / 1000)}`,
				success: (reply) => {
					// A reply without an id leaves this empty, which counts as no running period,
					// so the next onShow reports a begin again.
					this.transactionId = reply?.transactionId ?? "";
					console.info("游戏onShow上报成功了");
				},
				fail: (...why) => console.info("游戏onShow上报失败了", ...why),
			}),
		);
		PlatformNotify.postNotice("ON_SHOW", null);
	}

	private endPeriod(): void {
		if (!this.transactionId) return;
		console.info("onHide");
		attempt("a play period", () =>
			this.host.submitPlayerEvent({
				eventType: "GAMEEND",
				eventId: this.transactionId,
				// The id is dropped only once the host has confirmed the end. After a failure the
				// period still counts as running, and the next onHide reports its end again.
				success: () => {
					this.transactionId = "";
					console.info("游戏onHide上报结束成功了");
				},
				fail: (...why) => console.info("游戏onHide上报失败了", ...why),
			}),
		);
		PlatformNotify.postNotice("ON_HIDE", null);
	}

	// ---- adverts: the host has no banners of its own

	private makeNative(adUnitId: string, pos: string): NativeAdvertSource {
		console.info("开始创建native", adUnitId);
		return this.host.createNativeAd({ adUnitId, ...whenMade("native", undefined, pos) });
	}

	override showBanner(): void {
		const asyncCb = (advert: NativeAdvert | null) => {
			if (!advert) {
				console.info("没有拉取到native的数据，所以banner不显示了");
				return;
			}
			// Checked when the advert arrives, not when it is asked for, as the answer may come
			// later. Without a native banner no height is announced either.
			if (!hasNativeBanner()) return;
			showNativeBanner(advert);
			PlatformNotify.postNotice("BANNER_SHOW_HEIGHT", { height: BANNER_HEIGHT });
		};
		this.getNativeAdInfo({ pos: "banner", asyncCb });
	}
	override hideBanner(options?: BannerOptions): void {
		if (!hasNativeBanner()) return;
		hideNativeBanner(options?.tryDestroy);
		this.tryLoadNativeAdInfo();
	}
	override tryLoadNativeAdInfo(): void {
		console.info("华为原生不允许预加载");
	}

	/** The host allows no loading ahead: the answer comes through the request's callback alone. */
	override getNativeAdInfo({ pos = "banner", asyncCb = () => {} }: NativeRequest = {}): null {
		// Without a request, the position is "banner" and the answer goes nowhere. A position that
		// the settings don't name is answered with null at once, before this method returns.
		const adverts = this.natives.get(pos);
		if (adverts) adverts.fetch(asyncCb);
		else asyncCb(null);
		console.info("开始拉取原生的广告了");
		return null;
	}

	// ---- the rest

	override share(done?: Outcome): void {
		const fail = () => done?.(false, "分享取消");
		const share = () =>
			this.host.serviceShare({
				shareType: 0,
				title: config.shareTitle,
				imagePath: "//image/icon.png",
				success: () => done?.(true),
				fail,
				cancel: () => console.info(" share cancel"),
			});
		attempt("sharing", share, fail);
	}
	override hadShareAbility(): boolean {
		return false;
	}

	override tryShortcutIndesktop(done?: Outcome): void {
		const message = "添加游戏图标到桌面即可获得奖励哦";
		// The two texts are outcomes that the callback can get as its message, as SDKManager's own
		// shortcut offer shows.
		offerShortcut(
			{
				isThere: (options) => this.host.hasInstalled(options),
				install: (options) => this.host.install({ message, ...options }),
			},
			{ there: "桌面图标已经存在", refused: "添加桌面取消" },
			done,
		);
	}

	override needPrivacyAgreement(): boolean {
		return true;
	}
	override exitGame(): void {
		hosts.exit();
	}
}
