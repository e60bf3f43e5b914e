/*
 * Serves the quick-game host that shows the loading progress itself, with a rewarded video, a
 * banner and two separate stocks of native adverts. The adverts are built as fields, so they exist
 * once super() returns, and the constructor then ends the loading screen and starts them. Later
 * requests for native adverts go through nativesAt, which picks the stock by position.
 */
import type { NativeRequest } from "../AdapterBase";
import { hosts } from "../hosts";
import { qg } from "../hosts/qg";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { NativeAdverts } from "../shared/NativeAdvert";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { QuickGameAdapter } from "./QuickGameAdapter";
import { NATIVE_LINES, QUICK_BANNER, QUICK_VIDEO, untilThere } from "./quickGames";

const config = PlatformConfig.oppo;

/** OPPO. */
export class AdApterOppo extends QuickGameAdapter {
	static readonly convertToOppoStyle = styleOn(qg);
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		...QUICK_VIDEO,
		isWatched: watched.onlyWhenTold,
		closedEarly: "观看完整视频才能获得奖励",
		loadsFirst: true,
		loadsNext: true,
		slip: 2000,
	});
	/**
	 * Reads this.host while the fields are being set, so the parent class must have set it by
	 * then. The make functions read it only when they are called.
	 */
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, style }),
		...QUICK_BANNER,
		again: untilThere(config.bannerId),
	});
	protected readonly natives = {
		interstitial: this.nativesOf(config.nativeIds.interstitial),
		banner: this.nativesOf(config.nativeIds.banner),
	};

	constructor() {
		super();
		attempt("its loading screen", () => {
			this.host.loadingComplete({ complete() {} });
			this.host.setLoadingProgress({ progress: 100 });
		});
		this.video.prepare();
		this.banner.prepare();
		this.natives.interstitial.prepare().refill();
		this.natives.banner.prepare().refill();
	}

	private nativesOf(unit: string): NativeAdverts {
		const make = (adUnitId: string) => this.host.createNativeAd({ adUnitId });
		return new NativeAdverts(unit, make, NATIVE_LINES, unit);
	}

	protected nativesAt(pos?: string): NativeAdverts {
		// Any position but "interstitial", also a missing one, leads to the banner's stock.
		return pos === "interstitial" ? this.natives.interstitial : this.natives.banner;
	}

	override tryLoadNativeAdInfo(request?: NativeRequest): void {
		if (!this.nativesAt(request?.pos).isReady) console.info("native 开始拉取", request?.pos);
		super.tryLoadNativeAdInfo(request);
	}

	/**
	 * Overrides the inner hook, so the 100 ms gap that vibrateShort keeps in AdapterBase still
	 * applies.
	 */
	protected override vibrate(): void {
		attempt("a vibration", () => this.host.vibrateShort({}));
	}
	override exitGame(): void {
		hosts.exit();
	}
}
