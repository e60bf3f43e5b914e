/*
 * Connects the game to QQ with a rewarded video, two banners and sharing. The constructor offers
 * the share menu, then prepares the video and both banners. Callers choose a banner by its
 * location, and the menu and share() send the same card. Interstitials, grid adverts and event
 * tracking are empty methods here.
 */
import type { BannerOptions, Outcome } from "../AdapterBase";
import { HostAdapter } from "../HostAdapter";
import { qq } from "../hosts/qq";
import { PlatformConfig } from "../PlatformConfig";
import { Banner } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { offerSharing, shareOnTrust } from "../shared/sharing";

const config = PlatformConfig.qq;

/** QQ. */
export class AdapterQQ extends HostAdapter {
	static readonly convertToQQStyle = styleOn(qq);
	private readonly host = qq();
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		isWatched: watched.onlyWhenTold,
	});
	/**
	 * Must stay below host, which makeBanner reads at once. The keys are the locations that
	 * callers may name.
	 */
	private readonly banners = {
		bottom: this.makeBanner(config.bottomBannerId),
		ruins: this.makeBanner(config.ruinsBannerId),
	};

	constructor() {
		super();
		const menus = ["qq", "qzone", "wechatFriends", "wechatMoment"];
		// Although card is declared further down, it is a field and so is set before this body
		// runs. As an arrow function it can be handed over without binding.
		offerSharing(this.host, { withShareTicket: true, menus }, this.card);
		this.video.prepare();
		this.banners.bottom.prepare();
		this.banners.ruins.prepare();
		console.info("AdapterQQ 初始化成功了");
	}

	private makeBanner(unit: string): Banner {
		return new Banner({
			unit,
			host: this.host,
			make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, adIntervals: 30, style }),
			share: 0.8,
			height: 124,
			writesSize: true,
			tellsAtOnce: true,
			again: { after: 2, times: 1 },
		});
	}

	override showBanner(options?: BannerOptions): void {
		// With { location: "ruins" } the ruins banner is shown; without options or without a
		// location it is the bottom one.
		this.banners[options?.location ?? "bottom"].show(options);
	}
	override hideBanner(options?: BannerOptions): void {
		this.banners[options?.location ?? "bottom"].hide(options);
	}

	private readonly card = () => ({ title: config.shareTitle, imageUrl: "share.png" });

	override share(done?: Outcome): void {
		shareOnTrust(this.host, this.card(), done);
	}

	override showInterstitialAd(): void {}
	override showGridAd(): void {}
	override trackEvent(): void {}
}
