import { clock } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { TryPlayGame } from "../../data/records";
import { settings } from "../../settings";
import { AccountAdapter } from "../AccountAdapter";
import type { BannerOptions, OverlayOptions } from "../AdapterBase";
import { wx } from "../hosts/wx";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner, sizes } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { Interstitial } from "../shared/Interstitial";
import { memberOf, post } from "../shared/post";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { offerSharing } from "../shared/sharing";
import { WxOverlays } from "./WxOverlays";

const config = PlatformConfig.wx;

/** The banner is asked for in this width, which the host cuts to its screen. */
const BANNER_WIDTH = 1280;
/** Seconds that another program must be tried for a reward. */
const TRIAL_TIME = 30;

/** WeChat. */
export class AdapterWX extends AccountAdapter {
	static readonly convertToWXStyle = styleOn(wx);
	protected readonly host = wx();
	private readonly appId =
		attempt("its account", () => this.host.getAccountInfoSync().miniProgram.appId) ?? "";
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		show: (advert, options) => advert.show({ branchId: options?.branchId, branchDim: options?.branchDim }),
		isWatched: watched.unlessBrokenOff,
		nothingToShow: "当前暂无广告，请稍后重试",
		slip: 2000,
		isFreeForGM: true,
		onWatched: () => this.countEvent(1),
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bottomBannerId[0] ?? "",
		host: this.host,
		make: (_first, style) => {
			const adUnitId = config.bottomBannerId[Math.floor(Math.random() * config.bottomBannerId.length)];
			return this.host.createBannerAd({ adUnitId, adIntervals: 5, style });
		},
		width: BANNER_WIDTH,
		sizeOf: sizes.real,
		refused: "dropped",
		again: { after: 2, times: 1 },
		lines: { shown: "banner 显示成功", refused: "banner 显示失败 摧毁banner" },
		isShownLater: true,
	});
	protected override readonly interstitial: Interstitial = new Interstitial({
		unit: config.interstitialId,
		make: (adUnitId) => this.host.createInterstitialAd({ adUnitId }),
	});
	private readonly overlays = new WxOverlays(this.host);
	/** The second in which the game last went to the background. */
	private hideTime = 0;

	constructor() {
		super();
		this.logIn();
		if (this.host.uma) console.info("使用统计组件的分享接口");
		offerSharing(
			this.host,
			{ withShareTicket: true, menus: ["shareAppMessage", "shareTimeline"] },
			this.card,
			this.host.uma,
		);
		attempt("the share menu", () => this.host.onShareTimeline?.(this.card));
		this.video.prepare();
		this.banner.prepare();
		this.interstitial.prepare();
		this.findOtherGames();
		attempt("telling when it comes and goes", () => {
			this.host.onShow(() => this.cameBack());
			this.host.onHide(() => this.wentAway());
		});
		console.info("AdapterWX 初始化成功了");
	}

	private logIn(): void {
		const fail = () => console.info("登录失败！");
		attempt("the login", () =>
			this.host.login({
				success: ({ code }) => {
					const query = { appid: this.appId, code: code ?? "" };
					if (!code) fail();
					else
						this.exchangeCode(settings.services.game, "/api/wx/getOpenid", query, (reply) =>
							memberOf(reply, "openid"),
						);
				},
				fail,
			}),
		);
	}

	/** Other programs that the player can try for a reward. */
	private findOtherGames(): void {
		const data = { appid: this.appId };
		const end = (how: string) => {
			for (const one of [how, "完成"]) console.info(`getMoreWonderful 请求${one}`);
		};
		const take = (reply: unknown) => {
			end("成功");
			const games = memberOf(reply, "data");
			if (!Array.isArray(games)) return;
			GameApp.dataManager.wonderfulGameArray = games.filter(isProgram);
			GameApp.eventManager.emit("otherGames");
		};
		post(this.host, settings.services.game, "/api/wx/findGameLoc", { data }, take, () => end("失败"));
	}

	private wentAway(): void {
		this.hideTime = Math.floor(clock.date() / 1000);
		GameApp.audioManager.onHideApp();
	}

	private cameBack(): void {
		GameApp.audioManager.onShowApp();
		const away = Math.floor(clock.date() / 1000) - this.hideTime;
		// That the player has left for another program may have been heard too late for a frame before he left.
		clock.answer(() => {
			if (GameApp.dataManager.hideAppType === "shiwan" && away >= TRIAL_TIME)
				GameApp.eventManager.emit("tryPlayReward");
		});
	}

	private readonly card = () => ({ title: config.shareTitle, imageUrl: config.shareImage });

	/** Opens the host's share panel, which tells nothing. */
	override share(): void {
		attempt("sharing", () => this.host.shareAppMessage(this.card()));
	}

	// ---- adverts

	override showBanner(options?: BannerOptions): void {
		console.info("showBanner");
		super.showBanner(options);
	}
	/** A banner that isn't there yet is only made. */
	override hideBanner(options?: BannerOptions): void {
		if (this.banner.isThere) super.hideBanner(options);
		else this.banner.prepare();
	}
	override inViewBanner(): void {
		this.banner.moveBack();
	}
	override outViewBanner(): void {
		this.banner.moveAside();
	}
	/** Has the grid of other games made; without that none is ever shown. */
	createGridAd(): void {
		this.overlays.createGrid();
	}
	override showGridAd(): void {
		this.overlays.showGrid();
	}
	override showGameBanner(options?: OverlayOptions): void {
		this.overlays.showGameBanner(options);
	}
	override hideGameBanner(): void {
		this.overlays.hideGameBanner();
	}
	override showGameIcon(options?: OverlayOptions): void {
		this.overlays.showIcons(options);
	}
	override hideGameIcon(): void {
		this.overlays.hideIcons();
	}
	override showGameClub(options?: OverlayOptions): void {
		this.overlays.showGameClub(options);
	}
	override showCustomAd(options?: OverlayOptions): void {
		this.overlays.showCustom(options);
	}
	override hideCustomAd(options?: OverlayOptions): void {
		this.overlays.hideCustom(options);
	}

	// ---- the rest

	override trackEvent(): void {}
	protected override vibrate(style?: unknown): void {
		attempt("a vibration", () => this.host.vibrateShort({ style }));
	}
	override getSid(): string {
		return `${attempt("its launch options", () => this.host.getLaunchOptionsSync().scene) ?? ""}`;
	}
}

/** Whether an entry of the service's list can be shown and opened. */
function isProgram(entry: unknown): entry is TryPlayGame {
	const isText = (name: keyof TryPlayGame) => typeof memberOf(entry, name) === "string";
	// A program without a page of its own begins with its first one.
	const opens = isText("gamePath") || (memberOf(entry, "gamePath") ?? null) === null;
	return opens && isText("gameElect") && isText("gameName") && isText("gameUrl");
}
