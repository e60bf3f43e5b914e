/*
 * Types the part of Douyin's global `tt` object that the game calls, on top of the shared account
 * calls. The recorder, the adverts and the share call each answer through callbacks, so their
 * results arrive after the call has returned.
 */
import {
	type AccountHost,
	type AdvertUnit,
	type Asked,
	type BannerAdvert,
	hostAccess,
	type InterstitialAdvert,
	type SystemInfo,
	type VideoAdvert,
} from "./common";

export interface TtRecorder {
	start(options: { duration: number }): void;
	stop(options: { duration: number }): void;
	onStart(fn: () => void): void;
	/**
	 * The only place where the recording's path is handed over; a share takes such a path in
	 * `extra.videoPath`.
	 */
	onStop(fn: (result: { videoPath: string }) => void): void;
	onError?(fn: () => void): void;
	/** Not every version tells. */
	isRecording?: boolean;
}

/** Douyin. */
export interface TtHost extends AccountHost {
	getSystemInfoSync(): SystemInfo & { platform?: string };
	getLaunchOptionsSync(): { extra?: { launch_from?: string; appId?: string } };
	login(options: { force: boolean } & Asked<{ code?: string; anonymousCode?: string }>): void;
	/**
	 * `how` and its field may both be missing, as may `extra` in the launch options.
	 */
	onShow(fn: (how?: { launch_from?: string }) => void): void;
	onHide(fn: () => void): void;
	vibrateShort(options: object): void;
	showToast(options: { title: string; icon: "none" }): void;

	showShareMenu(options: object): void;
	onShareAppMessage(card: () => { title: string }): void;
	shareAppMessage(
		options: {
			templateId?: string;
			channel?: "video";
			query: string;
			extra?: { videoPath: string; videoTopics: string[] };
		} & Asked,
	): void;
	getGameRecorderManager(): TtRecorder;

	createRewardedVideoAd(unit: AdvertUnit): VideoAdvert;
	createBannerAd(unit: AdvertUnit): BannerAdvert;
	createInterstitialAd(unit: AdvertUnit): InterstitialAdvert;

	/** Asks whether a scene of the host is there, such as its side bar. */
	checkScene(options: { scene: string } & Asked<{ isExist: boolean }>): void;
	/**
	 * Tells only whether the jump came off; whether the scene exists is the answer of
	 * `checkScene`.
	 */
	navigateToScene(options: { scene: string } & Asked): void;
}

export const tt = hostAccess<TtHost>("tt");
