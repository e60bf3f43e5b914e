import { hosts } from "../hosts";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner } from "../shared/Banner";
import { NativeAdverts } from "../shared/NativeAdvert";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { QuickGameAdapter } from "./QuickGameAdapter";

const config = PlatformConfig.oppo;

/** OPPO. */
export class AdApterOppo extends QuickGameAdapter {
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		isWatched: watched.onlyWhenTold,
		closedEarly: "观看完整视频才能获得奖励",
		loadsAhead: true,
		slip: 2000,
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, style }),
	}).prepare();
	protected readonly natives = {
		interstitial: new NativeAdverts(config.nativeIds.interstitial, (adUnitId) =>
			this.host.createNativeAd({ adUnitId }),
		),
		banner: new NativeAdverts(config.nativeIds.banner, (adUnitId) => this.host.createNativeAd({ adUnitId })),
	};

	constructor() {
		super();
		attempt("its loading screen", () => {
			this.host.loadingComplete({ complete() {} });
			this.host.setLoadingProgress({ progress: 100 });
		});
		this.natives.interstitial.refill();
		this.natives.banner.refill();
	}

	protected nativesAt(pos?: string): NativeAdverts {
		return pos === "interstitial" ? this.natives.interstitial : this.natives.banner;
	}

	protected override vibrate(): void {
		attempt("a vibration", () => this.host.vibrateShort({}));
	}
	override exitGame(): void {
		hosts.exit();
	}
}
