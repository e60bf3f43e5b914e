/*
 * Types the calls on Baidu's global `swan` object; videos and banners are made from the same kind
 * of unit.
 */
import { type BannerAdvert, type HostStyle, hostAccess, type SystemInfo, type VideoAdvert } from "./common";
import type { SharedCard } from "./wx";

interface Unit {
	adUnitId: string;
	appSid: string;
	/**
	 * Optional because videos share this type and need no place.
	 */
	style?: HostStyle;
}

/** Baidu. */
export interface SwanHost {
	getSystemInfoSync(): SystemInfo;
	showShareMenu(options: object): void;
	onShareAppMessage(card: () => SharedCard): void;
	shareAppMessage(card: SharedCard): void;
	createRewardedVideoAd(unit: Unit): VideoAdvert;
	createBannerAd(unit: Unit): BannerAdvert;
}

export const swan = hostAccess<SwanHost>("swan");
