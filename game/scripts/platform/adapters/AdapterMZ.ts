/*
 * Runs Meizu's adverts: a rewarded video, a banner, an interstitial and a stock of native adverts.
 * The constructor prepares all four and sets a timer that refills the native stock for the first
 * time. After that the three native methods work on that one stock, which the game asks about,
 * takes from and refills. Sharing and collecting are reported as not available.
 */
import { clock } from "../../../../engine";
import type { NativeAdvert } from "../AdapterBase";
import { HostAdapter } from "../HostAdapter";
import { qg } from "../hosts/qg";
import { PlatformConfig } from "../PlatformConfig";
import { Banner } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { Interstitial } from "../shared/Interstitial";
import { NativeAdverts } from "../shared/NativeAdvert";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { QUICK_BANNER, QUICK_VIDEO, untilThere } from "./quickGames";

const config = PlatformConfig.mz;

/** Milliseconds until the native advert is first fetched. */
const FIRST_NATIVE = 5000;

/** Meizu. */
export class AdapterMZ extends HostAdapter {
	static readonly convertToMZStyle = styleOn(qg);
	private readonly host = qg();
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		// The spread after this brings in the options that quick games have in common. Whatever
		// stands below it wins over an option of the same name, so the order matters.
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		...QUICK_VIDEO,
		isWatched: watched.always,
		showsWhenLoaded: true,
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, style }),
		...QUICK_BANNER,
		again: untilThere(config.bannerId),
	});
	protected override readonly interstitial: Interstitial = new Interstitial({
		unit: config.interstitialId,
		make: (adUnitId) => this.host.createInsertAd({ adUnitId }),
		showsWhenLoaded: true,
		lines: { failed: "_interstitial onError" },
	});
	private readonly natives = new NativeAdverts(config.nativeId, (adUnitId) => {
		const source = this.host.createNativeAd({ adUnitId });
		// Logged after the create call, so the line is missing from the console when that call
		// throws.
		console.info("native 创建成功", adUnitId);
		return source;
	});

	constructor() {
		super();
		this.video.prepare();
		this.banner.prepare();
		this.natives.prepare();
		this.interstitial.prepare();
		clock.after(FIRST_NATIVE, () => this.natives.refill());
		console.info("AdapterMZ 构造成功");
	}

	/** Whether a native advert is there; if not, one is fetched for the next time. */
	override hadNativeAdInfo(): boolean {
		// Read before the refill, so the answer describes the stock as it was when the game asked.
		const { isReady } = this.natives;
		this.natives.refill();
		return isReady;
	}
	override getNativeAdInfo(): NativeAdvert | null {
		return this.natives.take();
	}
	override tryLoadNativeAdInfo(): void {
		this.natives.refill();
	}

	override hadShareAbility(): boolean {
		return false;
	}
	override hadCollectAbility(): boolean {
		return false;
	}
}
