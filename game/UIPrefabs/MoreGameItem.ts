import { Component, type Label, type Node, type Sprite } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import type { LevelConfig } from "../scripts/index";
import { setMoreGameState } from "../scripts/screens/moreGameStates";
import { openLevel, reportLevel } from "../scripts/screens/openLevel";
import { loadThumbnail } from "../scripts/screens/thumbnail";
import { reportVideo } from "../scripts/screens/watchVideo";
import type { MoreGamePopup } from "./MoreGamePopup";

/** An extra level: opened with a ticket or a video, then played. */
export class MoreGameItem extends Component {
	iconSprite!: Sprite;
	nameLabel!: Label;
	passNode!: Node;
	/** The unlock button. */
	lockNode!: Node;
	/** The start button. */
	starGame!: Node;
	moreGamePopup!: MoreGamePopup;
	config!: LevelConfig;

	init(config: LevelConfig, popup: MoreGamePopup): void {
		this.config = config;
		this.moreGamePopup = popup;
		this.nameLabel.text = config.levelName;
		loadThumbnail(config, (picture) => {
			if (this.valid) this.iconSprite.picture = picture ?? null;
		});
		this.showLevelState();
	}

	/** 0 locked, 1 open, 2 passed. */
	get levelState(): number {
		const states = GameApp.dataManager.localHostDataMoreGame;
		return Number(states.find(({ id }) => id === this.config.configId)?.state ?? 0);
	}

	showLevelState(): void {
		this.starGame.active = this.levelState > 0;
		this.lockNode.active = this.levelState === 0;
		this.passNode.active = this.levelState === 2;
	}

	/** The start button. */
	clickBtn(): void {
		GameApp.audioManager.playEffect("click");
		reportLevel(this.config, "点击");
		if (this.levelState === 0) return;
		this.moreGamePopup.hideView();
		openLevel(this.config);
	}

	/** The unlock button. */
	clickVideo(): void {
		this.moreGamePopup.pay(
			() => this.unlock(),
			() => reportVideo(this.config, "视频体验"),
		);
	}

	/** Opens the level; a passed one stays passed. */
	unlock(): void {
		if (this.levelState === 0) setMoreGameState(this.config.configId, 1);
		if (!this.valid) return;
		this.showLevelState();
		this.moreGamePopup.showUnlockAllBtn();
	}
}
