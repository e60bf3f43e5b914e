import { clock, guard } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { Outcome } from "../AdapterBase";
import type { CloseResult, VideoAdvert } from "../hosts/common";
import { PlatformJudge } from "../PlatformJudge";
import { PlatformNotify } from "../PlatformNotify";
import { attempt, succeeds } from "./attempt";
import { forConsole } from "./forConsole";
import { Standstill } from "./Standstill";

/** Milliseconds in which a video must have begun. */
const START_LIMIT = 15_000;
/** Milliseconds between the touches of a double tap at most. */
const DOUBLE_TAP = 500;

/** What sets one host's rewarded videos apart from another's. */
export interface VideoPolicy {
	/** The advert unit; without one no video is ever asked for. */
	unit: string;
	/** Makes the advert; `load` fetches its first video, for a host that says when it can. */
	make(unit: string, load: () => void): VideoAdvert;
	/** Shows it, where the host wants to know more of the request; promises that it begins, or nothing. */
	show?(advert: VideoAdvert, options: VideoOptions): Promise<unknown> | undefined;
	/** Whether a closed video has been watched to its end. */
	isWatched(result?: CloseResult): boolean;
	/** What the caller hears of a watched video. */
	earned?: Parameters<Outcome>;
	/** What he hears of one that was closed early. */
	closedEarly?: string;
	/** What caller and player hear of a video that cannot start. */
	nothingToShow?: string;
	/** The advert is made for the first request, and shown at once. */
	isMadeLate?: boolean;
	/** The host fetches no video by itself: neither the first one, nor the next one after a close. */
	loadsFirst?: boolean;
	loadsNext?: boolean;
	/** The host can only show what has just been loaded. */
	showsWhenLoaded?: boolean;
	/** The whole loop stands still while a video plays, not only the scene. */
	stopsAll?: boolean;
	/** Milliseconds after a request in which the next one is a slip of the finger. */
	slip?: number;
	/** Milliseconds between the close and the answer. */
	answersAfter?: number;
	/** Music listens to the notice "BGM_SWITCH". */
	switchesMusic?: boolean;
	/** In GM mode every request is granted without a video. */
	isFreeForGM?: boolean;
	/** Hears of each watched video. */
	onWatched?(): void;
	/** What the console says of it. */
	lines?: Partial<typeof LINES>;
}

/** What the caller tells of a request; most hosts want to know nothing. */
export type VideoOptions = { branchId?: unknown; branchDim?: unknown } | null;

/** What the console says, unless a host's policy says otherwise; nothing where the text is empty. */
const LINES = { loaded: "激励视频 广告加载成功", failed: "激励视频 广告加载失败", shown: "", closed: "" };

/** The hosts' ways to tell whether a video was watched. */
export const watched = {
	/** A close without a result counts. */
	unlessBrokenOff: (result?: CloseResult) => !result || result.isEnded === true,
	onlyWhenTold: (result?: CloseResult) => result?.isEnded === true,
	always: () => true,
} as const;

/** Plays rewarded videos, one at a time, and answers whatever the host does. */
export class RewardedVideo {
	private advert: VideoAdvert | undefined;
	/** The caller of the running video; a newer one takes his place. */
	private caller: Outcome | null = null;
	/** Who has heard that there is no video, though the host had only kept silent: it may still play one for him. */
	private late: Outcome | null = null;
	private askedAt = Number.NEGATIVE_INFINITY;
	/** Counts the runs, so that what comes late to a finished one is known. */
	private run = 0;
	/** Whether the host promises what becomes of a video. If not, it tells of a failure by an error alone. */
	private isPromised = true;
	/** How often the host has been asked for this run, less what it has refused. */
	private attempts = 0;
	/** It has begun, as far as the host tells. */
	private isPlaying = false;
	private options: VideoOptions = null;
	private stopWaiting = () => {};
	private readonly standstill: Standstill;

	constructor(private readonly policy: VideoPolicy) {
		this.standstill = new Standstill(policy.stopsAll ? "all" : "scene");
	}

	private get lines(): typeof LINES {
		return { ...LINES, ...this.policy.lines };
	}

	/** Has the advert made. */
	prepare(): void {
		this.advert ??= this.make();
	}

	play(options: VideoOptions, done: Outcome = () => {}): void {
		const { policy } = this;
		if (policy.isFreeForGM && GameApp.dataManager.isOpenGM) {
			done(true, "GM");
			return;
		}
		const now = clock.date();
		const isSlip = policy.slip !== undefined && now - this.askedAt <= policy.slip;
		if (isSlip) console.info("视频按钮点击过快，本次展示要求忽略");
		if (this.caller) {
			// Whoever doesn't get this video hears so: he may have stopped a level for it.
			const without = isSlip ? done : this.caller;
			if (!isSlip) this.caller = done;
			clock.answer(() => without(false));
			// A host that has kept silent till now is asked once more; a double tap would bring two videos.
			const isSilent = !this.isPlaying && now - this.askedAt > DOUBLE_TAP;
			if (!isSlip && isSilent && this.advert) this.begin(this.advert, options);
			return;
		}
		this.caller = done;
		const wasThere = this.advert !== undefined;
		if (!isSlip) this.prepare();
		if (isSlip || !this.advert || !(wasThere || policy.isMadeLate)) {
			if (!isSlip) console.info("视频广告不存在,现在开始创建，本次不不会展示");
			this.refuse();
			return;
		}
		this.begin(this.advert, options);
	}

	private begin(advert: VideoAdvert, options: VideoOptions): void {
		this.askedAt = clock.date();
		this.options = options;
		this.standstill.begin();
		this.stopWaiting();
		this.stopWaiting = clock.after(START_LIMIT, () => this.giveUp());
		this.attempts++;
		this.start(advert, this.run);
	}

	private make(): VideoAdvert | undefined {
		const { policy } = this;
		if (!policy.unit) {
			const name = PlatformJudge.getPlatformName();
			console.info(`PlatformConfig.${name}.videoId 的配置为空。跳过创建video广告`);
			return undefined;
		}
		const { loaded, failed, closed } = this.lines;
		return attempt("a rewarded video", () => {
			// Some hosts say so before they have handed over the advert.
			const load = () => (this.advert ? this.load() : queueMicrotask(() => this.load()));
			const advert = policy.make(policy.unit, load);
			advert.onClose((result) => {
				if (closed) console.info(closed, result);
				this.closed(result);
			});
			advert.onLoad?.(() => {
				console.info(loaded);
				if (policy.showsWhenLoaded && this.caller && !this.isPlaying) this.showLoaded(advert, this.run);
			});
			advert.onError?.((error) => {
				console.info(failed, forConsole(error));
				if (this.caller && (policy.showsWhenLoaded || !this.isPromised)) this.refuse();
			});
			if (policy.loadsFirst) succeeds(() => advert.load());
			return advert;
		});
	}

	private load(): void {
		succeeds(() => this.advert?.load());
	}

	private async start(advert: VideoAdvert, run: number): Promise<void> {
		if (!this.policy.showsWhenLoaded && (await this.show(advert, run))) return;
		if (run !== this.run) return;
		const isLoaded = await succeeds(() => advert.load());
		if (run !== this.run || (isLoaded && this.policy.showsWhenLoaded)) return;
		if (isLoaded && (await this.show(advert, run))) return;
		this.failed(run);
	}

	/** Another attempt may still come off. */
	private failed(run: number): void {
		if (run !== this.run) return;
		this.attempts--;
		if (this.attempts <= 0 && !this.isPlaying) this.refuse();
	}

	private async showLoaded(advert: VideoAdvert, run: number): Promise<void> {
		if (!(await this.show(advert, run))) this.failed(run);
	}

	private async show(advert: VideoAdvert, run: number): Promise<boolean> {
		const isShown = await succeeds(() => {
			const outcome = this.policy.show ? this.policy.show(advert, this.options) : advert.show();
			this.isPromised = outcome !== undefined;
			return outcome;
		});
		if (isShown && this.lines.shown) console.info(this.lines.shown);
		// What has been closed by now covers nothing; what begins only after the game has gone on does.
		if (isShown && (run === this.run || this.late)) {
			if (run === this.run) this.isPlaying = true;
			this.stopWaiting();
			this.standstill.begin(() => this.giveUp());
			if (this.policy.switchesMusic) PlatformNotify.postNotice("BGM_SWITCH", false);
		}
		return isShown;
	}

	private closed(result?: CloseResult): void {
		const { policy } = this;
		const isWatched = policy.isWatched(result);
		if (isWatched) this.caller ??= this.late;
		this.late = null;
		this.answer(
			isWatched ? (policy.earned ?? [true]) : [false, policy.closedEarly ?? "观看完整视频广告才能获得奖励"],
			isWatched ? policy.onWatched : undefined,
			policy.answersAfter,
		);
		if (policy.switchesMusic) PlatformNotify.postNotice("BGM_SWITCH", true);
		if (policy.loadsNext) this.load();
	}

	/** The game goes on although the host hasn't said what becomes of the video. */
	private giveUp(): void {
		if (this.caller) {
			this.late = this.caller;
			this.refuse();
		} else this.standstill.end();
	}

	private refuse(): void {
		const text = this.policy.nothingToShow ?? "暂无广告";
		GameApp.uiManager?.showToast(text);
		this.answer([false, text]);
	}

	private answer(outcome: Parameters<Outcome>, then?: () => void, delay = 0): void {
		const { caller } = this;
		this.caller = null;
		this.run++;
		this.attempts = 0;
		this.isPlaying = false;
		this.stopWaiting();
		const tell = () => {
			// Not before: a clock could run out until the caller hears. The next video may have been asked for.
			if (!this.caller) this.standstill.end();
			if (caller) guard("the answer to a video", caller, ...outcome);
			then?.();
		};
		if (delay) clock.after(delay, tell);
		else tell();
	}
}
