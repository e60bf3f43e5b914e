import { AdapterBase, type BannerOptions, type Outcome } from "./AdapterBase";
import type { Banner } from "./shared/Banner";
import type { Interstitial } from "./shared/Interstitial";
import type { RewardedVideo } from "./shared/RewardedVideo";

/** A run on a host platform: its adapter says which adverts there are and what they are like. */
export abstract class HostAdapter extends AdapterBase {
	protected abstract readonly video: RewardedVideo;
	protected readonly banner: Banner | null = null;
	protected readonly interstitial: Interstitial | null = null;

	override showVideo(_options: object | null, done: Outcome): void {
		this.video.play(done);
	}
	override showBanner(options?: BannerOptions): void {
		this.banner?.show(options);
	}
	override hideBanner(options?: BannerOptions): void {
		this.banner?.hide(options);
	}
	override showInterstitialAd(): void {
		this.interstitial?.show();
	}
}
