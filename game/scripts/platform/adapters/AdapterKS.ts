import { GameApp } from "../../app/GameApp";
import { settings } from "../../settings";
import { AccountAdapter } from "../AccountAdapter";
import type { Outcome } from "../AdapterBase";
import { ks } from "../hosts/ks";
import { PlatformConfig } from "../PlatformConfig";
import { attempt } from "../shared/attempt";
import { Interstitial } from "../shared/Interstitial";
import { memberOf, post } from "../shared/post";
import { LONGEST_RECORDING, Recording } from "../shared/Recording";
import { RewardedVideo, watched } from "../shared/RewardedVideo";

const config = PlatformConfig.ks;

/** Kuaishou. */
export class AdapterKS extends AccountAdapter {
	protected readonly host = ks();
	protected readonly appId = attempt("its system", () => this.host.getSystemInfoSync().host?.appId) ?? "";
	protected readonly video = new RewardedVideo({
		unit: config.videoId,
		make: (adUnitId) => this.host.createRewardedVideoAd({ adUnitId }),
		isWatched: watched.unlessBrokenOff,
		isMadeLate: true,
		answersAfter: 100,
		onWatched: () => this.countEvent(1),
	});
	protected override readonly interstitial: Interstitial = new Interstitial({
		unit: config.interstitialId,
		make: (adUnitId) => this.host.createInterstitialAd({ adUnitId }),
		isUsedUp: true,
	});
	private readonly recording = new Recording();
	private readonly recorder = attempt("its recorder", () => {
		const recorder = this.host.getGameRecorder();
		recorder.on("start", this.recording.begun);
		recorder.on("stop", (result) => this.recording.ended(result?.videoID));
		recorder.on("error", () => console.info("录屏失败"));
		return recorder;
	});

	constructor() {
		super();
		attempt("the login", () =>
			this.host.login({
				force: true,
				success: ({ code = "" }) => {
					console.info("login 调用成功");
					const query = { appid: this.appId, code };
					this.exchangeCode(settings.services.game, "/api/ks/getOpenid", query, (reply) =>
						memberOf(reply, "open_id"),
					);
				},
				fail: () => console.info("login 调用失败"),
			}),
		);
	}

	/** Here the game's own service counts the events. */
	protected override countEvent(kind: 0 | 1): void {
		const { openId } = GameApp.dataManager;
		if (!openId) return;
		const query = attempt("its launch options", () => this.host.getLaunchOptionsSync().query);
		post(this.host, settings.services.game, "/api/ks/uploadEvent", {
			data: {
				appId: this.appId,
				openid: openId,
				eventType: `${kind}`,
				gamecid: JSON.stringify(query ?? {}),
			},
		});
	}

	/** The reports of this host don't name the event. */
	protected override reportOf({ event: _event, ...report }: Record<string, string>): Record<string, string> {
		return super.reportOf(report);
	}

	override startRecord(): void {
		attempt("recording", () => this.recorder?.start({ duration: LONGEST_RECORDING }));
	}
	override endRecord(): void {
		attempt("recording", () => this.recorder?.stop());
	}

	override shareRecordVideo(done?: Outcome): void {
		const refuse = () => done?.(false, "分享取消");
		const publish = () =>
			this.recorder!.publishVideo({
				video: this.recording.last,
				callback: (error) => (error ? refuse() : done?.(true)),
			});
		attempt("sharing", publish, refuse);
	}
}
