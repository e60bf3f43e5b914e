/*
 * Supplies vivo's adverts to the quick game adapter: a rewarded video, the host's banner and two
 * stocks of native adverts. The constructor prepares the video and the banner and loads the native
 * banner stock at once, the interstitial stock only after a delay. The base class reaches the
 * stocks through nativesAt.
 */
import { clock } from "../../../../engine";
import { qg } from "../hosts/qg";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { NativeAdverts } from "../shared/NativeAdvert";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { QuickGameAdapter } from "./QuickGameAdapter";
import { NATIVE_LINES, QUICK_BANNER, QUICK_VIDEO } from "./quickGames";

const config = PlatformConfig.vivo;

/** Milliseconds until the second native advert is made. */
const SECOND_NATIVE = 5000;

/** vivo. */
export class AdapterVivo extends QuickGameAdapter {
	static readonly convertToVivoStyle = styleOn(qg);
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (posId) => this.host.createRewardedVideoAd({ posId }),
		...QUICK_VIDEO,
		isWatched: watched.onlyWhenTold,
		closedEarly: "观看完整视频才能获得奖励",
		loadsNext: true,
		switchesMusic: true,
	});
	/**
	 * The style assigned after creation is a copy, so the advert doesn't share the object that was
	 * passed to the host. In lines, only the text for a missing id replaces the common one.
	 */
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		// The host may forget the style that it is given at first.
		make: (posId, style) =>
			Object.assign(this.host.createBannerAd({ posId, style, adIntervals: 30 }), { style: { ...style } }),
		...QUICK_BANNER,
		lines: { ...QUICK_BANNER.lines, missing: "bannerId未设置，跳过创建" },
		writesSize: true,
		refused: "renewed",
		again: { after: 2000, times: 1 },
	});
	/**
	 * The base class demands exactly these two keys.
	 */
	protected readonly natives = {
		banner: this.nativesOf(config.nativeIds.banner0),
		interstitial: this.nativesOf(config.nativeIds.interstitial0),
	};

	constructor() {
		super();
		this.video.prepare();
		this.banner.prepare();
		// Loading is chained to prepare, which hands back the stock.
		this.natives.banner.prepare().load();
		clock.after(SECOND_NATIVE, () => this.natives.interstitial.prepare().load());
	}

	private nativesOf(unit: string): NativeAdverts {
		const make = (posId: string) => {
			console.info("native create", posId);
			return this.host.createNativeAd({ posId });
		};
		return new NativeAdverts(unit, make, { ...NATIVE_LINES, asked: "native loading" }, unit);
	}

	protected nativesAt(pos?: string): NativeAdverts {
		// Only "banner" leads to the banner stock; a missing or different position gives the
		// interstitial one.
		return pos === "banner" ? this.natives.banner : this.natives.interstitial;
	}

	protected override vibrate(): void {
		attempt("a vibration", () => this.host.vibrateShort());
	}
	override triggerGC(): void {
		attempt("tidying its memory", () => this.host.triggerGC());
	}
}
