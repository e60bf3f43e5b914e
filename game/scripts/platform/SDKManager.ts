import { clock, engine } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { hostObject } from "./hostObject";
import { askServices, hasServices } from "./hostServices";
import type { QgHost } from "./hosts/qg";
import { healthNotice, privacyPolicy } from "./notices";
import { PlatformJudge } from "./PlatformJudge";
import { attempt } from "./shared/attempt";
import { Standstill } from "./shared/Standstill";
import { offerShortcut } from "./shared/shortcut";

/** Milliseconds in which a second exit request is dropped. */
const EXIT_GUARD = 50;

const SHORTCUT = { there: "已经添加到了桌面！", refused: "添加桌面失败！" };

/** The bridge to the services that app builds bring along; elsewhere its calls do nothing. */
export class SDKManager {
	private static instance: SDKManager | null = null;
	private isExiting = false;

	static getInstance(): SDKManager {
		SDKManager.instance ??= new SDKManager();
		return SDKManager.instance;
	}

	// ---- leaving the game

	/** Finds out where the game runs, and installs the hook that an app calls on the back key. */
	initEvent(): void {
		// Hosts and apps may show the game in a page like a browser's: only what they have installed tells them from one.
		if (PlatformJudge.host) engine.host = "other";
		else if (hasServices() && engine.host === "mobile-browser") engine.host = "android";
		(globalThis as { HomeMain?: unknown }).HomeMain = { exitApp: () => this.askToExit() };
	}

	private askToExit(): void {
		console.info("exitApp");
		if (!askServices(({ Pay }) => Pay.isSupportExit())) return;
		console.info("setKeyBackLisitener open");
		if (this.isExiting) return;
		this.isExiting = true;
		clock.after(EXIT_GUARD, () => {
			this.isExiting = false;
		});
		this.exitGame();
	}

	exitGame(): void {
		if (this.isAndroid()) askServices(({ Pay }) => Pay.openExitGame());
	}

	/** Whether this is the Android app. */
	isAndroid(): boolean {
		return engine.host === "android";
	}

	// ---- adverts

	/** Shows an advert placement. */
	openAd(placement: string): void {
		console.info(`openAd = ${placement}`);
		askServices(({ Ad }) => Ad.openAd(placement));
	}

	closeAd(placement: string): void {
		askServices(({ Ad }) => Ad.closeAd(placement));
	}

	/**
	 * Plays a rewarded video and always answers: a video that cannot start earns nothing. In a browser it counts at once.
	 * After a no for want of an answer there may still come a yes.
	 */
	playAd(placement: string, done: (ok: boolean, message: string) => void): void {
		console.info(`playVideo = ${placement}`);
		// An app may show the game in a page like a phone's browser.
		const isBrowser =
			engine.host === "desktop-browser" || (engine.host === "mobile-browser" && !hasServices());
		if (isBrowser) {
			done(true, "");
			return;
		}
		const host = hostObject<QgHost>("qg");
		if (host) attempt("a toast", () => host.showToast({ message: "视频加载中！", duration: 1000 }));
		const standstill = new Standstill();
		const answer = (ok: boolean) => {
			standstill.end();
			done(ok, "");
		};
		let isGivenUp = false;
		let isClosed = false;
		const isOpened = askServices(({ Ad }) => {
			if (!Ad.isAdReady(placement)) return false;
			standstill.begin(() => {
				isGivenUp = true;
				answer(false);
			});
			Ad.openAd(placement, (ok, info) => {
				console.info(ok ? "打开视频广告成功 = " : "打开视频广告失败 = ", info);
				if (!isClosed && (ok === true || !isGivenUp)) answer(ok === true);
				isClosed = true;
			});
			return true;
		});
		if (isOpened) return;
		GameApp.uiManager?.showToast("视频加载中！");
		if (!isClosed) answer(false);
		isClosed = true;
	}

	// ---- statistics, pages, settings of the host

	/** Reports that the game has started, and opens the banner. */
	regTjEvent(): void {
		askServices(({ Tj }) => {
			Tj.tJCustomEvent("app_loading_show");
			Tj.tJCustomEvent("app_home_show");
			Tj.tJSendTrackingEvent("active", "首次进入主页");
			Tj.tJSendTrackingEvent("active_register", "首次注册");
		});
		clock.after(2000, () => this.openAd("banner"));
	}

	isMoreGameBtn(): boolean {
		return this.isAndroid() && askServices(({ Pay }) => Pay.isMoreGameBtn()) === true;
	}

	openMoreGame(): void {
		askServices(({ Pay }) => Pay.openMoreGame());
	}

	/** The privacy policy's page. */
	openYszc(): void {
		askServices(({ Core }) => Core.openPrivacyPolicy());
	}

	/** The user agreement's page. */
	openYhxy(): void {
		askServices(({ Core }) => Core.openUserAgreement());
	}

	getChannel(): string {
		const channel = askServices(({ Core }) => Core.getChannel()) ?? "";
		console.info(`channel = ${channel}`);
		return channel;
	}

	getEmail(): string {
		const email = askServices(({ Core }) => Core.getConfigTanvelValue("Email")) ?? "";
		console.info(`email = ${email}`);
		return email;
	}

	/** Screens may offer a place for an advert of Huawei's; the services fill none. */
	openHuaweiNativeAd(_node?: unknown, _placement?: string, _offset = 0): void {}

	/** Offers to put the game on the desktop of a quick-game host. */
	addShortcut(): void {
		const host = engine.host === "other" ? hostObject<QgHost>("qg") : undefined;
		if (!host) return;
		const message = "随时随地秒开即玩，一键添加不迷路!";
		offerShortcut(
			{
				isThere: (options) => host.hasShortcutInstalled(options),
				install: (options) =>
					host.installShortcut({
						message,
						...options,
						complete: () => console.info("取消添加桌面！"),
					}),
			},
			SHORTCUT,
			(isAdded, outcome) => {
				if (outcome === SHORTCUT.there) GameApp.uiManager?.showToast(outcome);
				else console.info(isAdded ? "添加桌面成功！" : outcome);
			},
		);
	}

	/** The health notice with the rights holder. */
	getCopyRightStr(): string {
		return healthNotice();
	}

	/** The privacy policy's text. */
	getYsStr(): string {
		return privacyPolicy();
	}
}
