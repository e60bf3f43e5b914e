/*
 * Types what the game uses of Kuaishou's global `ks` object, on top of the account calls shared
 * with other hosts. Recordings go through a recorder that reports by named events.
 */
import {
	type AccountHost,
	type Asked,
	hostAccess,
	type InterstitialAdvert,
	type SystemInfo,
	type VideoAdvert,
} from "./common";

/** What the recorder tells: the finished recording, or an error. */
export interface RecorderEvent {
	videoID?: string;
	code?: unknown;
	msg?: unknown;
}

export interface KsRecorder {
	start(options: { duration: number }): void;
	stop(): void;
	on(event: string, fn: (result?: RecorderEvent) => void): void;
	/**
	 * `video` may be undefined, just as an event's `videoID` may be; the one callback receives the
	 * error.
	 */
	publishVideo(options: { video: string | undefined; callback: (error: unknown) => void }): void;
}

/** Kuaishou. */
export interface KsHost extends AccountHost {
	/**
	 * Narrows the inherited answer; `host` and its `appId` may each be missing.
	 */
	getSystemInfoSync(): SystemInfo & { host?: { appId?: string } };
	getLaunchOptionsSync(): { query?: unknown };
	login(options: { force: boolean } & Asked<{ code?: string }>): void;
	getGameRecorder(): KsRecorder;
	createRewardedVideoAd(unit: { adUnitId: string }): VideoAdvert;
	createInterstitialAd(unit: { adUnitId: string }): InterstitialAdvert;
}

export const ks = hostAccess<KsHost>("ks");
