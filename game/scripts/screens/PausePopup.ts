import { engine, type Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { PlatformManager } from "../platform/PlatformManager";
import { SDKManager } from "../platform/SDKManager";
import { offerAdvertPlaces } from "./advertPlaces";
import { openLevel, reportLevel, restartLevel } from "./openLevel";
import { Popup } from "./Popup";
import { reportVideo, watchVideo } from "./watchVideo";

/** Go on, start again, leave, or skip the level for a video. */
export class PausePopup extends Popup {
	/** "跳过本关" */
	btn1!: Node;
	/** "重新开始" */
	btn3!: Node;
	config!: LevelConfig;

	override start(): void {
		this.after(0.1, () => SDKManager.getInstance().openAd("level_win"));
		offerAdvertPlaces(this, "msg_ad8", [this.closeBtn], [this.btn3, 15]);
	}

	/** All of the level stands still from here on. It has seen by now that it is covered. */
	override update(): void {
		const level = GameApp.uiManager?.uiRoot;
		if (level) engine.hold(level);
	}

	override onDisable(): void {
		engine.release();
	}

	init(config: LevelConfig): void {
		GameApp.eventManager.emit("showInterstitialAd");
		this.config = config;
		if (config.group !== GameApp.dataManager.moreLevelGroup) return;
		this.btn1.active = false;
		this.btn3.y = this.btn1.y;
	}

	clicJumBtn(): void {
		this.click();
		reportLevel(this.config, "跳过本关");
		watchVideo(() => {
			PlatformManager.getInstance().endRecord();
			reportVideo(this.config, "跳过本关");
			const next = GameApp.dataManager.getNextLevelConfig(this.config.configId);
			if (next) GameApp.dataManager.upadteLevelData(next.configId, 1);
			// The level has ended meanwhile, or the player has gone on: what is open now leads to the next one.
			if (!this.valid) return;
			this.close();
			if (next) {
				openLevel(next, () => GameApp.audioManager.stopAllEffect());
				return;
			}
			GameApp.uiManager?.showToast("敬请期待");
			GameApp.uiManager?.showMainUI();
		});
	}

	clickHomeBtn(): void {
		this.leave();
		GameApp.uiManager?.showMainUI();
		GameApp.eventManager.emit("showInterstitialAd");
	}

	clickReplayBtn(): void {
		this.leave();
		restartLevel(this.config);
	}

	private leave(): void {
		this.click();
		PlatformManager.getInstance().endRecord();
		this.close();
		GameApp.audioManager.stopAllEffect();
	}
}
