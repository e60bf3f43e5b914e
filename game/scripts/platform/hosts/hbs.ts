/*
 * Types the part of Huawei's global `hbs` object that the game calls, and exports the way to reach
 * it. Most answers come later, through `success` and `fail`; the `transactionId` from
 * `submitPlayerEvent` is what `getPlayerExtraInfo` asks for.
 */
import { type Asked, hostAccess, type NativeAdvertSource, type VideoAdvert } from "./common";

/** Huawei. */
export interface HbsHost {
	gameLoginWithReal(options: { forceLogin: 0; appid: string; complete: () => void }): void;
	onShow(fn: () => void): void;
	onHide(fn: () => void): void;
	exitApplication(options: object): void;

	/** Tells the host when the player begins and ends to play. */
	submitPlayerEvent(
		options: { eventType: "GAMEBEGIN" | "GAMEEND"; eventId: string } & Asked<{ transactionId?: string }>,
	): void;
	getPlayerExtraInfo(options: { transactionId: string } & Asked<unknown>): void;
	/**
	 * Optional, so a caller has to allow for its absence.
	 */
	requestConsentUpdate?(options: Asked<{ consentStatus: unknown }>): void;
	setConsentStatus(status: unknown): void;

	serviceShare(options: { shareType: 0; title: string; imagePath: string; cancel: () => void } & Asked): void;
	hasInstalled(options: Asked<boolean>): void;
	install(options: { message: string } & Asked): void;

	/** Both say whether the advert could be made. */
	createRewardedVideoAd(unit: { adUnitId: string } & Asked): VideoAdvert;
	createNativeAd(unit: { adUnitId: string } & Asked): NativeAdvertSource;
}

/**
 * The global is looked up at each call, not at import.
 */
export const hbs = hostAccess<HbsHost>("hbs");
