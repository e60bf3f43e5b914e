import { AdapterBase, type BannerOptions, type Outcome } from "./AdapterBase";
import type { Banner } from "./shared/Banner";
import type { Interstitial } from "./shared/Interstitial";
import type { RewardedVideo, VideoOptions } from "./shared/RewardedVideo";

/**
 * A run on a host platform: its adapter says which adverts there are and what they are like, and its constructor has them
 * made, in the order that the host expects.
 */
export abstract class HostAdapter extends AdapterBase {
	protected abstract readonly video: RewardedVideo;
	protected readonly banner: Banner | null = null;
	protected readonly interstitial: Interstitial | null = null;

	override showVideo(options: VideoOptions, done?: Outcome): void {
		this.video.play(options, done);
	}
	override showBanner(options?: BannerOptions): void {
		if (this.banner) this.banner.show(options);
		else super.showBanner(options);
	}
	override hideBanner(options?: BannerOptions): void {
		if (this.banner) this.banner.hide(options);
		else super.hideBanner(options);
	}
	override showInterstitialAd(): void {
		if (this.interstitial) this.interstitial.show();
		else super.showInterstitialAd();
	}
}
