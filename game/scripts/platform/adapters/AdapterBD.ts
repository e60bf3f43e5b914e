/*
 * Connects the game to Baidu's swan object with a rewarded video, one banner and sharing. No
 * interstitial is set, so HostAdapter falls back to the base class, which only logs. The
 * constructor offers sharing first, then readies the video, and leaves the banner for a timer.
 */
import { clock } from "../../../../engine";
import type { Outcome } from "../AdapterBase";
import { HostAdapter } from "../HostAdapter";
import { swan } from "../hosts/swan";
import { PlatformConfig } from "../PlatformConfig";
import { Banner, sizes } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { offerSharing, shareOnTrust } from "../shared/sharing";

const config = PlatformConfig.bd;

/** Milliseconds that the start of the game has for itself. */
const BANNER_TIME = 6000;

/** Baidu. */
export class AdapterBD extends HostAdapter {
	static readonly convertToBDStyle = styleOn(swan);
	/**
	 * Must stay above the banner: fields are set from top to bottom, and the banner's options read
	 * this.host at once.
	 */
	private readonly host = swan();
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId, appSid: config.appSid }),
		isWatched: watched.unlessBrokenOff,
		switchesMusic: true,
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, appSid: config.appSid, style }),
		share: 0.7,
		sizeOf: sizes.real,
		tellsStyle: true,
		again: { after: 2, times: 1 },
		lines: { missing: "PlatformConfig.bd.bannerId 不存在，不创建Banner", resized: "banner onResize" },
	});

	constructor() {
		super();
		offerSharing(this.host, {}, this.card);
		this.video.prepare();
		clock.after(BANNER_TIME, () => this.banner.prepare());
		console.info("AdapterBD 初始化成功了");
	}

	/**
	 * Stands below the constructor but is set before its body runs, as fields are, so offerSharing
	 * gets it.
	 */
	private readonly card = () => ({ title: config.shareTitle, imageUrl: config.shareImageUrl });

	override share(done?: Outcome): void {
		shareOnTrust(this.host, this.card(), done);
	}
	override hadCollectAbility(): boolean {
		return false;
	}
}
