import { Component, type Label, type Node, type Sprite, stopTweens, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { openLevel, reportLevel } from "./openLevel";
import type { SelectUI } from "./SelectUI";
import { loadThumbnail } from "./thumbnail";
import { UnLockPopup } from "./UnLockPopup";

/** The words on the tags, by the levels' `state`. */
const TAG_WORDS = ["", "新", "热"];

/** A level on the level select: picture, name, tag, lock or tick. */
export class selectItem extends Component {
	iconSprite!: Sprite;
	nameLabel!: Label;
	tagSprite!: Sprite;
	tagLabel: Label | null = null;
	passNode!: Node;
	lockNode!: Node;
	/** Darkens the picture of a locked level. */
	shadeNode: Node | null = null;

	config: LevelConfig | null = null;
	selectUI: SelectUI | null = null;
	/** 0 locked, 1 open, 2 passed. */
	levelState = 0;

	override onLoad(): void {
		GameApp.eventManager.on("updateSelectItem", this.updateSelectItem, this);
	}

	override onDestroy(): void {
		GameApp.eventManager.forget(this);
	}

	/** Shows a level, as a rule with its picture. Without that a picture of the same level stays. */
	init(config: LevelConfig, selectUI: SelectUI, withPicture = true): void {
		if (this.config?.configId !== config.configId) this.iconSprite.picture = null;
		this.config = config;
		this.selectUI = selectUI;
		this.nameLabel.text = config.levelName;
		if (withPicture) this.showThumbnail(config);
		this.showTag(config, selectUI);
		this.updateSelectItem();
	}

	private showThumbnail(config: LevelConfig): void {
		// A picture that arrives when the slot shows another level already is dropped.
		loadThumbnail(config, (picture) => {
			if (this.valid && this.config === config) this.iconSprite.picture = picture ?? null;
		});
	}

	private showTag(config: LevelConfig, selectUI: SelectUI): void {
		const tag = this.tagSprite.node;
		stopTweens(tag);
		tag.scale = 1;
		const state = Number(config.state);
		this.tagSprite.picture = selectUI.tagSpriteFrames[state] ?? null;
		if (this.tagLabel) this.tagLabel.text = TAG_WORDS[state] ?? "";
		if (state !== 0)
			tween(tag)
				.forever(tween().to(1, { scale: 1.05 }).to(1, { scale: 0.95 }))
				.start();
	}

	/** Reads the level's state again and draws its marks. */
	updateSelectItem(): void {
		const { config, selectUI } = this;
		if (!config || !selectUI) return;
		const stored = GameApp.dataManager.getLevelData(config.configId);
		this.levelState = config.configId === selectUI.isFirstLevelId ? Math.max(1, stored) : stored;
		this.lockNode.active = this.levelState === 0 && !selectUI.isAllLock;
		if (this.shadeNode) this.shadeNode.active = this.lockNode.active;
		this.passNode.active = this.levelState === 2;
	}

	clickBtn(): void {
		const { config, selectUI } = this;
		if (!config || !selectUI) return;
		GameApp.audioManager.playEffect("click");
		reportLevel(config, "点击");
		if (selectUI.isAllLock || this.levelState > 0) {
			openLevel(config);
		} else GameApp.uiManager?.showPopup("UnLockPopup", (popup) => popup.get(UnLockPopup)?.init(config));
	}
}
