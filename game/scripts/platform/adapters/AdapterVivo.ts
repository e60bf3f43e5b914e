import { clock } from "../../../../engine";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner } from "../shared/Banner";
import { NativeAdverts } from "../shared/NativeAdvert";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { QuickGameAdapter } from "./QuickGameAdapter";

const config = PlatformConfig.vivo;

/** Milliseconds until the second native advert is fetched. */
const SECOND_NATIVE = 5000;

/** vivo. */
export class AdapterVivo extends QuickGameAdapter {
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (posId) => this.host.createRewardedVideoAd({ posId }),
		isWatched: watched.onlyWhenTold,
		closedEarly: "观看完整视频才能获得奖励",
		loadsAhead: true,
		switchesMusic: true,
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (posId, style) => this.host.createBannerAd({ posId, style, adIntervals: 30 }),
	}).prepare();
	protected readonly natives = {
		banner: new NativeAdverts(config.nativeIds.banner0, (posId) => this.host.createNativeAd({ posId })),
		interstitial: new NativeAdverts(config.nativeIds.interstitial0, (posId) =>
			this.host.createNativeAd({ posId }),
		),
	};

	constructor() {
		super();
		this.natives.banner.refill();
		clock.after(SECOND_NATIVE, () => this.natives.interstitial.refill());
	}

	protected nativesAt(pos?: string): NativeAdverts {
		return pos === "banner" ? this.natives.banner : this.natives.interstitial;
	}

	protected override vibrate(): void {
		attempt("a vibration", () => this.host.vibrateShort());
	}
	override triggerGC(): void {
		attempt("tidying its memory", () => this.host.triggerGC());
	}
}
