/*
 * Connects the game to Kuaishou: login, adverts, recording and event reports. The constructor logs
 * in, then hooks up the recorder, then prepares the interstitial. The login yields a code that the
 * game's own service exchanges for an open id, and countEvent sends nothing while the data manager
 * has none. The recorder's stop event leaves a video id in a field, which shareRecordVideo reads
 * later.
 */
import { GameApp } from "../../app/GameApp";
import { settings } from "../../settings";
import { AccountAdapter } from "../AccountAdapter";
import type { Outcome } from "../AdapterBase";
import { type KsRecorder, ks, type RecorderEvent } from "../hosts/ks";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Interstitial } from "../shared/Interstitial";
import { memberOf, post } from "../shared/post";
import { LONGEST_RECORDING } from "../shared/Recording";
import { RewardedVideo, watched } from "../shared/RewardedVideo";
import { sendReport } from "../statistics";

const config = PlatformConfig.ks;

/** What the host says to an app that is too old for interstitials. */
const TOO_OLD = -10005;
/** What the console says of the recorder's events. */
const RECORDER_LINES: Readonly<Record<string, (event: RecorderEvent) => unknown[]>> = {
	start: () => ["录屏开始"],
	stop: ({ videoID }) => ["录屏结束", "videoID is", videoID],
	pause: () => ["录屏暂停"],
	resume: () => ["录屏恢复"],
	abort: () => ["录屏取消"],
	error: ({ code, msg }) => ["错误码", code, "错误信息", msg],
};

/** Kuaishou. */
export class AdapterKS extends AccountAdapter {
	protected readonly host = ks();
	/**
	 * Field initializers run in order, so this has to stay below host. If no id can be read it is
	 * an empty string, and the requests below still carry a text.
	 */
	private readonly appId = attempt("its system", () => this.host.getSystemInfoSync().host?.appId) ?? "";
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		isWatched: watched.unlessBrokenOff,
		isMadeLate: true,
		answersAfter: 100,
		lines: { shown: "激励视频 广告显示" },
		// Kind 1 stands for a video watched to its reward and goes out as eventType "1".
		onWatched: () => this.countEvent(1),
	});
	protected override readonly interstitial: Interstitial = new Interstitial({
		unit: config.interstitialId,
		make: (adUnitId) => this.host.createInterstitialAd({ adUnitId }),
		isUsedUp: true,
		lines: {
			failed: "InterstitialAd:",
			refused: "show interstitial ad failed, error is %o 插屏广告展示失败",
			shown: "show interstitial ad success, result is %o 插屏广告展示成功",
			closed: "关闭插屏 广告显示",
		},
		refused: (error) => {
			if (memberOf(error, "code") === TOO_OLD) console.error("当前app版本不支持插屏广告");
		},
	});
	/**
	 * Stays undefined where no recorder can be had; the recording methods then do nothing.
	 */
	private readonly recorder: KsRecorder | undefined;
	/** The last finished recording. */
	private videoID: string | undefined;

	constructor() {
		super();
		this.logIn();
		// The recorder is returned only after its listeners are attached, so the field never holds
		// one whose stop event would go unheard.
		this.recorder = attempt("its recorder", () => {
			const recorder = this.host.getGameRecorder();
			for (const [event, line] of Object.entries(RECORDER_LINES))
				recorder.on(event, (result = {}) => {
					// An event may come without a result; the empty default keeps the
					// destructuring in the stop and error lines from throwing.
					console.info(...line(result));
					// A stop event without an id overwrites the previous one with undefined.
					if (event === "stop") this.videoID = result.videoID;
				});
			return recorder;
		});
		this.interstitial.prepare();
	}

	private logIn(): void {
		attempt("the login", () =>
			this.host.login({
				force: true,
				// A missing code is sent on as an empty string and doesn't stop the exchange.
				success: ({ code = "" }) => {
					console.info("login 调用成功");
					const query = { appid: this.appId, code };
					this.exchangeCode(settings.services.game, "/api/ks/getOpenid", query, (reply) =>
						memberOf(reply, "open_id"),
					);
				},
				fail: () => console.info("login 调用失败:"),
			}),
		);
	}

	/** Here the game's own service counts the events. */
	protected override countEvent(kind: 0 | 1): void {
		const { openId } = GameApp.dataManager;
		// The event is dropped, not kept for later.
		if (!openId) return;
		// Without a launch query gamecid becomes the text "{}".
		const query = attempt("its launch options", () => this.host.getLaunchOptionsSync().query);
		const data = {
			appId: this.appId,
			openid: openId,
			eventType: `${kind}`,
			gamecid: JSON.stringify(query ?? {}),
		};
		post(this.host, settings.services.game, "/api/ks/uploadEvent", { data }, () =>
			console.info("关卡打点上传"),
		);
	}

	/** The reports of this host don't name the event. */
	protected override report(_event: string, data: Record<string, string>): void {
		// The data is spread last, so an appId in it would replace the adapter's own.
		sendReport(this.host, { appId: this.appId, ...data });
	}

	override startRecord(): void {
		attempt("recording", () => this.recorder?.start({ duration: LONGEST_RECORDING }));
	}
	override endRecord(): void {
		attempt("recording", () => this.recorder?.stop());
	}

	/** Only a share that came off is told. */
	override shareRecordVideo(done?: Outcome): void {
		// The id isn't cleared after sharing, so the same recording can be shared again until the
		// next stop event.
		attempt("sharing", () =>
			this.recorder?.publishVideo({
				video: this.videoID,
				callback: (error) => {
					if (error) return;
					console.info("分享录屏成功");
					done?.(true);
				},
			}),
		);
	}
}
