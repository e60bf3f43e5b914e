import {
	type Asked,
	type BannerAdvert,
	type HostStyle,
	hostAccess,
	type InterstitialAdvert,
	type NativeAdvertSource,
	type SystemInfo,
	type VideoAdvert,
} from "./common";

/** vivo calls an advert unit `posId`, the others `adUnitId`. */
type Unit = { posId: string } | { adUnitId: string };

/** The quick games of vivo, OPPO and Meizu, which share the name of their object. */
export interface QgHost {
	getSystemInfoSync(): SystemInfo;
	showToast(options: { message: string; duration: number }): void;
	vibrateShort(options?: object): void;
	triggerGC(): void;
	exitApplication(options: object): void;
	loadingComplete(options: { complete: () => void }): void;
	setLoadingProgress(options: { progress: number }): void;

	hasShortcutInstalled(options: Asked<boolean>): void;
	installShortcut(options: { message?: string; complete?: () => void } & Asked): void;

	createRewardedVideoAd(unit: Unit): VideoAdvert;
	createBannerAd(unit: Unit & { style: HostStyle; adIntervals?: number }): BannerAdvert;
	createNativeAd(unit: Unit): NativeAdvertSource;
	/** Meizu's interstitial. */
	createInsertAd(unit: Unit): InterstitialAdvert;
}

export const qg = hostAccess<QgHost>("qg");
