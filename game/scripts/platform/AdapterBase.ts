import { clock } from "../../../engine";
import { SDKManager } from "./SDKManager";

/** Milliseconds between two vibrations. */
const VIBRATION_GAP = 100;

/** The outcome of a video or a share; the message may be empty. */
export type Outcome = (ok: boolean, message?: string | null) => void;

/** How a banner is shown or hidden; each adapter reads what its host knows. */
export interface BannerOptions {
	/** Which of the host's banners. */
	location?: "bottom" | "ruins";
	/** Its part of the view's width. */
	width?: number;
	/** A banner that the game draws itself comes first. */
	type?: "native";
	/** Hides it for good and has a new one made. */
	tryDestroy?: boolean;
}

/** Which native advert is asked for, and who takes it on a host that answers later. */
export interface NativeRequest {
	pos?: string;
	asyncCb?: (advert: NativeAdvert | null) => void;
}

/** Where an advert lies that the host lays over the game, in design units from the bottom left of the view. */
export interface OverlayOptions {
	center?: { x: number; y: number };
	size?: number;
	width?: number;
	height?: number;
	count?: number;
	leftBorder?: number;
	bottomBorder?: number;
	topBorder?: number;
	showImmediately?: boolean;
	tryDestroy?: boolean;
	onClose?: () => void;
}

/** A native advert that the game draws itself. */
export interface NativeAdvert {
	native: unknown;
	info: unknown;
}

/**
 * What the game asks of its host, answered as suits a run without one. Each host's adapter overrides what it can do. Code
 * that a host adds to its package asks for the rest: a method without a caller here isn't dead.
 */
export class AdapterBase {
	private lastVibration = 0;

	/**
	 * Plays a rewarded video; the reward is earned only when the outcome is true. If the host keeps silent for long, the
	 * game goes on with false, and true may still follow: what was watched counts.
	 */
	showVideo(_options: object | null, done: Outcome): void {
		SDKManager.getInstance().playAd("level_win_tulb", done);
	}

	// ---- adverts that the host lays over the game

	/** Shows the banner, or hides it. */
	showBanner(_options?: BannerOptions): void {
		console.info("显示banner");
	}
	hideBanner(_options?: BannerOptions): void {
		console.info("隐藏baner");
	}
	/** Brings a banner that was moved out of sight back, or moves it there. */
	inViewBanner(): void {
		console.info("banner 进入视野");
	}
	outViewBanner(): void {
		console.info("banner 移除视野");
	}
	/** An advert over the whole screen. */
	showInterstitialAd(): void {
		console.info("显示插屏广告");
	}
	/** Several other games in a grid. */
	showGridAd(): void {
		console.info("显示格子广告");
	}
	/** Other games in a row, or one by its icon; the host's own club; an advert of a form that the host defines. */
	showGameBanner(_options?: OverlayOptions): void {}
	hideGameBanner(_options?: OverlayOptions): void {}
	showGameIcon(_options?: OverlayOptions): void {}
	hideGameIcon(_options?: OverlayOptions): void {}
	showGameClub(_options?: OverlayOptions): void {}
	showCustomAd(_options?: OverlayOptions): void {}
	hideCustomAd(_options?: OverlayOptions): void {}

	/** Whether a native advert is there, which one, and to have the next one fetched. */
	hadNativeAdInfo(): boolean {
		console.warn("hadNativeAdInfo 未实现");
		return false;
	}
	getNativeAdInfo(_request?: NativeRequest): NativeAdvert | null {
		return null;
	}
	tryLoadNativeAdInfo(_request?: NativeRequest): void {}

	// ---- what the host offers besides

	/** Lets the player share the game. */
	share(done?: Outcome): void {
		console.info("开始拉起分享了");
		done?.(true);
	}
	/** Whether the host can share, and keep the game among the player's favourites. */
	hadShareAbility(): boolean {
		return true;
	}
	hadCollectAbility(): boolean {
		return true;
	}
	/** Offers to put the game on the desktop. */
	tryShortcutIndesktop(done?: Outcome): void {
		done?.(true);
		console.info("尝试添加图标到桌面");
	}

	/** Whether the host can record the screen. */
	hadRecordAbility(): boolean {
		return false;
	}
	/** Starts recording the screen. */
	startRecord(): void {}
	endRecord(): void {}
	isRecording(): boolean {
		return false;
	}
	shareRecordVideo(done?: Outcome): void {
		done?.(true);
	}

	/** Whether the player must agree to the privacy policy first. */
	needPrivacyAgreement(): boolean {
		return false;
	}
	/** A short vibration, at most one in 100 ms. */
	vibrateShort(style?: unknown): void {
		const now = clock.date();
		if (now - this.lastVibration <= VIBRATION_GAP) return;
		this.lastVibration = now;
		this.vibrate(style);
	}
	protected vibrate(_style?: unknown): void {}
	/** Asks the host to free memory. */
	triggerGC(): void {
		console.info("触发了gc");
	}
	exitGame(): void {}
	/** How the game was opened, in the host's own words. */
	getSid(): string {
		return "";
	}
	/** Watches for a new version of the game. */
	onUpdateReady(): void {}

	/** Reports an event to the host's statistics. */
	trackEvent(name: string, data?: unknown): void {
		console.info("事件追踪", name, data);
	}
	/** Reports what has happened in a level. */
	reportAnalytics(event = "", id = "", state = ""): void {
		console.info(`事件埋点:${event} ${id} ${state}`);
	}
}
