import { engine, type Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { hosts } from "../platform/hosts";
import { PlatformConfig } from "../platform/PlatformConfig";
import { PlatformJudge } from "../platform/PlatformJudge";
import { PlatformManager } from "../platform/PlatformManager";
import { SDKManager } from "../platform/SDKManager";
import { offerAdvertPlaces } from "./advertPlaces";
import { HostRewardPopup } from "./HostRewardPopup";
import { keepWin } from "./keepWin";
import { openLevel, reportLevel, restartLevel } from "./openLevel";
import { reportVideo, watchVideo } from "./watchVideo";

/** Ends every level: a revive offer, a new start after a loss, or the win with what comes next. */
export class ResultPopup extends HostRewardPopup {
	win!: Node;
	btnLayout!: Node;
	shareBtn!: Node;
	resurgence!: Node;
	lose: Node | null = null;

	config!: LevelConfig;
	nextConfig: LevelConfig | null = null;
	resurgenceCallBack: (() => void) | null = null;

	override start(): void {
		this.after(0.1, () => SDKManager.getInstance().openAd("level_win"));
	}

	init(config: LevelConfig, won = false, canRevive = false, revive: (() => void) | null = null): void {
		const data = GameApp.dataManager;
		this.config = config;
		this.resurgenceCallBack = null;
		const outcome = data.isSettlement === -1 ? won : data.isSettlement === 0;
		this.showInterstitial();
		this.showHostRewards();
		const browser = engine.host === "desktop-browser" || engine.host === "mobile-browser";
		if (!data.isAiPlay && canRevive && (!browser || PlatformConfig.isDebug)) this.offerRevive(revive);
		else if (!outcome) this.startAgain("游戏失败，重新开始");
		else if (Number(config.isAi) === 1 && data.isAiPlay) this.startAgain("通关成功");
		else this.showWon();
	}

	private offerRevive(revive: (() => void) | null): void {
		GameApp.audioManager.playEffect("lose");
		this.resurgence.active = true;
		this.bounceIn(this.resurgence);
		for (const node of [this.shareBtn, this.win, this.lose]) if (node) node.active = false;
		this.resurgenceCallBack = revive;
	}

	private startAgain(toast: string): void {
		GameApp.uiManager?.showToast(toast);
		this.close();
		restartLevel(this.config);
	}

	private showWon(): void {
		this.showRewardUI();
		GameApp.audioManager.playMusic("bgm");
		this.nextConfig = GameApp.dataManager.getNextLevelConfig(this.config.configId) ?? null;
		this.showUI();
		PlatformManager.getInstance().endRecord();
	}

	showUI(): void {
		const data = GameApp.dataManager;
		this.shareBtn.active = !PlatformConfig.isDebug && (PlatformJudge.isTT || PlatformJudge.isKS);
		this.resurgence.active = false;
		this.win.active = true;
		this.bounceIn(this.win);
		if (this.lose) this.lose.active = false;
		reportLevel(this.config, "通关游戏");
		keepWin(this.config);
		if (this.config.group === data.moreLevelGroup) {
			GameApp.audioManager.playEffect("win");
			this.btnLayout.active = false;
			this.shareBtn.y = this.btnLayout.y;
			return;
		}
		if (data.configVo.isJumpLevel && data.isShowWebBtn) {
			this.close();
			restartLevel(this.config);
			return;
		}
		GameApp.audioManager.playEffect("win");
		offerAdvertPlaces(this, "msg_ad10", [this.btnLayout, 25], [this.node.child("btn_back")]);
	}

	/** After the first and the sixth of the newest levels one host's side bar has something to give. */
	showRewardUI(): void {
		const { levelList, collection, configVo } = GameApp.dataManager;
		const place = levelList.findIndex((entry) => entry.levelId === this.config.configId) + 1;
		if (!PlatformJudge.isTT || (place !== 1 && place !== 6) || configVo.isRewardState === 2) return;
		if (GameApp.appConst.SceneId !== collection[0]) return;
		hosts.hasSidebar((there) => {
			if (there && this.valid) this.clickRewardBtn();
		});
	}

	private showInterstitial(): void {
		const { configId } = this.config;
		if (GameApp.dataManager.levelList.some((entry) => entry.levelId === configId))
			GameApp.eventManager.emit("showInterstitialAd");
		else console.warn("Level ID not found for the given configId:", configId);
	}

	clickNextBtn(): void {
		this.click();
		const next = this.nextConfig;
		if (next) {
			openLevel(next, () => {
				this.close();
				reportLevel(this.config, "下一关");
			});
			return;
		}
		this.close();
		GameApp.uiManager?.showToast("敬请期待");
		this.goHome();
	}

	clickReplayBtn(): void {
		this.click();
		this.close();
		restartLevel(this.config);
	}

	clickBackBtn(): void {
		this.click();
		this.close();
		this.goHome();
	}

	private goHome(): void {
		GameApp.uiManager?.showMainUI();
		GameApp.eventManager.emit("showInterstitialAd");
	}

	clickShareBtn(): void {
		this.click();
		PlatformManager.getInstance().shareRecordVideo(() => {});
	}

	clickResurgenceBtn(): void {
		this.click();
		watchVideo(() => {
			if (!this.valid) return;
			reportVideo(this.config, "复活");
			this.close();
			this.resurgenceCallBack?.();
		});
	}

	clickAbandonBtn(): void {
		this.startAgain("游戏失败，重新开始");
	}
}
