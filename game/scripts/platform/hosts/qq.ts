/*
 * Types the calls on QQ's global `qq` object and exports the function that looks it up.
 */
import { type BannerAdvert, type HostStyle, hostAccess, type SystemInfo, type VideoAdvert } from "./common";
import type { SharedCard } from "./wx";

/** QQ. */
export interface QqHost {
	getSystemInfoSync(): SystemInfo;
	showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
	/**
	 * Takes a function, so a card can be built afresh each time the host asks.
	 */
	onShareAppMessage(card: () => SharedCard): void;
	shareAppMessage(card: SharedCard): void;
	createRewardedVideoAd(unit: { adUnitId: string }): VideoAdvert;
	createBannerAd(unit: { adUnitId: string; adIntervals: number; style: HostStyle }): BannerAdvert;
}

export const qq = hostAccess<QqHost>("qq");
