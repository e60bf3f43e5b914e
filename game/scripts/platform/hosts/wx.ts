/*
 * Types the part of WeChat's global `wx` object that the game calls, adding sharing, adverts and
 * player settings to the shared account calls. Questions are answered through `success` or `fail`,
 * while the calls that create adverts return an object at once, which then reports through its
 * listeners.
 */
import {
	type AccountHost,
	type Advert,
	type AdvertUnit,
	type Asked,
	type BannerAdvert,
	type HostStyle,
	hostAccess,
	type InterstitialAdvert,
	type SystemInfo,
	type VideoAdvert,
} from "./common";

export interface SharedCard {
	title: string;
	imageUrl: string;
}

/** An advert that the host lays over the game at a place of its own. */
export interface WxOverlay extends Advert {
	style: HostStyle;
	hide(): void;
	isShow?(): boolean;
	onClose?(fn: () => void): void;
	onResize?(fn: (size: { width: number; height: number }) => void): void;
}

export interface GameClubButton {
	show(): void;
	hide(): void;
}

/** The notice that tells players of new versions. */
export const WHATS_NEW = "SYS_MSG_TYPE_WHATS_NEW";

/** WeChat. */
export interface WxHost extends AccountHost {
	getSystemInfoSync(): SystemInfo & { SDKVersion?: string; brand?: string };
	getAccountInfoSync(): { miniProgram: { appId: string } };
	getLaunchOptionsSync(): { scene: number };
	login(options: Asked<{ code?: string }>): void;
	onShow(fn: () => void): void;
	/**
	 * Removes a listener by identity: it has to be the very function given to `onShow`, which is
	 * why `hosts.onReturn` keeps its wrapper in `heard`.
	 */
	offShow(fn: () => void): void;
	onHide(fn: () => void): void;
	vibrateShort(options: { style?: unknown }): void;

	showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
	shareAppMessage(card: SharedCard): void;
	onShareAppMessage(card: () => SharedCard): void;
	onShareTimeline?(card: () => SharedCard): void;
	/** A statistics add-on that counts shares. */
	uma?: { onShareAppMessage(card: () => SharedCard): void };

	createRewardedVideoAd(unit: AdvertUnit): VideoAdvert;
	createBannerAd(unit: AdvertUnit): BannerAdvert;
	createInterstitialAd(unit: AdvertUnit): InterstitialAdvert;
	createGridAd(unit: AdvertUnit & { adTheme: string; gridCount: number }): WxOverlay;
	createCustomAd(unit: AdvertUnit): WxOverlay;
	createGameBanner(unit: AdvertUnit): WxOverlay;
	/**
	 * Takes one style for each icon instead of a single place, and returns a plain `Advert`, whose
	 * type has no `hide`.
	 */
	createGameIcon(unit: { adUnitId: string; count: number; style: object[] }): Advert;
	/**
	 * `style` is in the host's units, so `hosts.createGameClub` converts the node's place with
	 * `hostStyle` first.
	 */
	createGameClubButton(options: { type?: string; icon: string; style: HostStyle }): GameClubButton;

	setClipboardData(options: { data: string } & Asked): void;
	navigateToMiniProgram(options: { appId: string; path?: string } & Asked): void;
	openCustomerServiceChat(options: { extInfo: { url: string }; corpId: string } & Asked): void;
	checkIsAddedToMyMiniProgram(options: Asked<{ added: boolean }>): void;
	/**
	 * `subscriptionsSetting` may be missing; `hosts.isSubscribed` then answers no.
	 */
	getSetting(
		options: { withSubscriptions: true } & Asked<{ subscriptionsSetting?: Record<string, unknown> }>,
	): void;
	/**
	 * The answer is keyed by message type, so the choice for `WHATS_NEW` lies under that text;
	 * `hosts.subscribe` turns anything there but "accept" or "reject" into "forbidden".
	 */
	requestSubscribeSystemMessage(
		options: { msgTypeList: string[] } & Asked<Record<string, string | undefined>>,
	): void;
}

export const wx = hostAccess<WxHost>("wx");
