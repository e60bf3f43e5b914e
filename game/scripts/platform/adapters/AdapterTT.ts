/*
 * Connects the game to Douyin: login, adverts, recording, sharing and entry from the host's side
 * bar. A launch from the side bar is dealt with once the login is through, a return to the running
 * game in cameBack. The host's recorder does the recording, while a Recording object, fed by its
 * listeners, keeps the state, age and last video path. Sharing a recording uses up that path, and
 * without one an ordinary share is made.
 */
import { GameApp } from "../../app/GameApp";
import { AccountAdapter } from "../AccountAdapter";
import type { BannerOptions, Outcome } from "../AdapterBase";
import type { Asked } from "../hosts/common";
import { tt } from "../hosts/tt";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Banner, sizes } from "../shared/Banner";
import { styleOn } from "../shared/hostStyle";
import { Interstitial } from "../shared/Interstitial";
import { memberOf } from "../shared/post";
import { LONGEST_RECORDING, Recording } from "../shared/Recording";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { offerSharing } from "../shared/sharing";

const config = PlatformConfig.tt;

/** Seconds: the host shares nothing shorter. */
const SHORTEST_RECORDING = 3;
const LIMIT = { duration: LONGEST_RECORDING };
/**
 * The errNo of a share that was refused for the recording's length; it gets a toast of its own.
 */
const TOO_SHORT = 21105;
const TOPICS = ["Thrennic", "抖音小游戏"];
/** What the host says of a player who comes in from its side bar. */
const FROM_SIDEBAR = "homepage";

/** Douyin. */
export class AdapterTT extends AccountAdapter {
	static readonly convertToTTStyle = styleOn(tt);
	protected readonly host = tt();
	private readonly launch = attempt("its launch options", () => this.host.getLaunchOptionsSync().extra);
	protected override readonly updateQuestion = "新版本已经准备好，是否重启小游戏？";
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		isWatched: watched.unlessBrokenOff,
		stopsAll: true,
		isFreeForGM: true,
		onWatched: () => this.countEvent(1),
	});
	protected override readonly banner: Banner = new Banner({
		unit: config.bannerId,
		host: this.host,
		make: (adUnitId, style) => this.host.createBannerAd({ adUnitId, adIntervals: 30, style }),
		share: 0.8,
		sizeOf: sizes.reported,
		tellsFirstSize: true,
	});
	protected override readonly interstitial: Interstitial = new Interstitial({
		unit: config.interstitialId,
		make: (adUnitId) => {
			if (!("createInterstitialAd" in this.host)) console.info("平台不支持插屏");
			return this.host.createInterstitialAd({ adUnitId });
		},
	});
	private readonly recording = new Recording();
	/**
	 * Reads host and recording while the adapter is being built, so both have to be declared above
	 * it.
	 */
	private readonly recorder = attempt("its recorder", () => {
		const recorder = this.host.getGameRecorderManager();
		// This handler and the one for errors are passed as bare functions, so Recording must keep
		// them usable without their object.
		recorder.onStart(this.recording.begun);
		recorder.onStop(({ videoPath }) => this.recording.ended(videoPath));
		recorder.onError?.(this.recording.failed);
		return recorder;
	});

	constructor() {
		super();
		// Has to come before logIn, because loggedIn compares this value with FROM_SIDEBAR. An
		// unknown origin becomes an empty string, which doesn't match.
		GameApp.dataManager.launch_from = this.launch?.launch_from ?? "";
		console.info("launchOption:", this.launch);
		console.info("launch_from----", GameApp.dataManager.launch_from);
		this.logIn();
		offerSharing(this.host, {}, () => ({ title: config.shareTitle }));
		this.video.prepare();
		attempt("telling when it comes and goes", () => {
			// The host may give no details; the empty string then replaces the earlier origin.
			this.host.onShow((how) => this.cameBack(how?.launch_from ?? ""));
			this.host.onHide(() => {
				console.info("onHideApp");
				GameApp.audioManager.onHideApp();
			});
		});
		this.interstitial.prepare();
		console.info("AdapterTT 初始化成功了");
	}

	private logIn(): void {
		attempt("the login", () =>
			this.host.login({
				force: true,
				// Both codes are passed to the service, a missing one as an empty string.
				success: ({ code = "", anonymousCode = "" }) => {
					console.info("login 调用成功");
					const query = { appid: GameApp.appConst.AppId, code, anonymous_code: anonymousCode };
					// This service nests the id one level deep, as in { data: { openid } }, hence
					// the two steps.
					this.exchangeCode(config.loginService, "/api/dy/getOpenid", query, (reply) =>
						memberOf(memberOf(reply, "data"), "openid"),
					);
				},
				fail: () => console.info("login 调用失败:"),
			}),
		);
	}

	protected override loggedIn(): void {
		super.loggedIn();
		if (GameApp.dataManager.launch_from === FROM_SIDEBAR) GameApp.dataManager.updateisRewardState(1);
	}

	private cameBack(from: string): void {
		const { dataManager, audioManager, eventManager } = GameApp;
		console.info("onShowApp");
		audioManager.onShowApp();
		// Stored for every return, so coming back by another way forgets an earlier entry from the
		// side bar.
		dataManager.launch_from = from;
		if (from !== FROM_SIDEBAR) return;
		console.info(from);
		// Set before the event goes out, so that its listeners can already find the new state.
		dataManager.updateisRewardState(1);
		eventManager.emit("showSidebar");
	}

	// ---- banners, which not every version of the host has

	override showBanner(options?: BannerOptions): void {
		if (this.hasBanners()) super.showBanner(options);
	}
	override hideBanner(options?: BannerOptions): void {
		if (this.hasBanners()) super.hideBanner(options);
	}
	/**
	 * Looks for the create function itself and compares no version numbers.
	 */
	private hasBanners(): boolean {
		const hasThem = "createBannerAd" in this.host;
		if (!hasThem) console.info("当前平台不支持Banner");
		return hasThem;
	}

	// ---- recording and sharing

	override hadRecordAbility(): boolean {
		return true;
	}
	override isRecording(): boolean {
		// The host's own flag counts first, even when it is false. The state kept by Recording
		// serves when there is no recorder or it has no such flag.
		return this.recorder?.isRecording ?? this.recording.isRunning;
	}

	override startRecord(): void {
		if (this.isInTools()) return;
		if (this.isRecording()) console.info("正在录屏中，切勿重复发起录制");
		else attempt("recording", () => this.recorder?.start(LIMIT));
	}

	/** A recording that is too short to be shared goes on. */
	override endRecord(): void {
		if (this.isInTools()) return;
		// The comparison is strict: at an age of exactly 3 the toast appears and the recording
		// runs on, at 3.5 it is stopped.
		if (this.recording.age > SHORTEST_RECORDING) attempt("recording", () => this.recorder?.stop(LIMIT));
		else attempt("a toast", () => this.host.showToast({ title: "录屏时间不能少于3秒", icon: "none" }));
	}

	/** The developer tools cannot record. */
	private isInTools(): boolean {
		// If the platform can't be read the result isn't "devtools", and recording is allowed.
		const isInTools = attempt("its system", () => this.host.getSystemInfoSync().platform) === "devtools";
		if (isInTools) console.info("dev不能录屏");
		return isInTools;
	}

	override shareRecordVideo(done?: Outcome): void {
		const videoPath = this.recording.last;
		if (!videoPath) {
			this.share(done);
			return;
		}
		this.shareWith(
			{ channel: "video", extra: { videoPath, videoTopics: TOPICS } },
			{
				success: () => {
					// Cleared only on success, so a cancelled share can be tried again with the
					// same video. After a success the next call makes an ordinary share.
					this.recording.last = "";
					done?.(true);
				},
				fail: (error) => {
					// Every other error shows the text for a cancelled share, and done gets the
					// same reason in both cases.
					const isShort = error?.errNo === TOO_SHORT;
					GameApp.uiManager?.showToast(isShort ? "录屏失败:录屏时长低于3秒" : "分享失败：玩家取消分享");
					done?.(false, "分享取消");
				},
			},
		);
	}

	override share(done?: Outcome): void {
		this.shareWith(
			{ templateId: config.shareId },
			{ success: () => done?.(true), fail: () => done?.(false, "分享取消了") },
		);
	}

	/**
	 * Both kinds of share end here. The type leaves out query because it is set here, to the same
	 * value for both.
	 */
	private shareWith(
		what: Omit<Parameters<typeof this.host.shareAppMessage>[0], "query">,
		outcome: Asked,
	): void {
		attempt("sharing", () => this.host.shareAppMessage({ query: "", ...what, ...outcome }), outcome.fail);
	}

	protected override vibrate(): void {
		attempt("a vibration", () => this.host.vibrateShort({}));
	}
}
