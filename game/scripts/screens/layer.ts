import {
	Align,
	engine,
	Label,
	type Node,
	type ProgressBar,
	type RichText,
	type Sprite,
	tween,
} from "../../../engine";
import { GameApp } from "../app/GameApp";
import { PAGE } from "../data/levelPage";
import type { LevelConfig, SpeakLine } from "../data/tables";
import { PlatformConfig } from "../platform/PlatformConfig";
import { PlatformManager } from "../platform/PlatformManager";
import { AddTimePopup } from "./AddTimePopup";
import { offerAdvertPlaces } from "./advertPlaces";
import { FreeHints } from "./FreeHints";
import { HintButton } from "./HintButton";
import { openLevel, restartLevel } from "./openLevel";
import { PausePopup } from "./PausePopup";
import type { HintedLevel } from "./TipRows";
import { reportVideo, watchVideo } from "./watchVideo";

/** How wide the title is when it has slid in. */
const TITLE_WIDTH = 720;

/** From the lower edge of the screen to the subtitle, and how much a strip of things takes there. */
const SUBTITLE = 140;
const STRIP = 154;

/** Where the count lies if there is no button for more time beside it. */
const CORNER = 24;
/** Where the button for more time can go. */
const BELOW_CLOCK = { left: null, bottom: null, right: 7, top: 143 };

/** A level as its panel sees it. */
export interface PanelLevel extends HintedLevel {
	layerScript: layer | null;
	fillsScreen?: boolean;
	isWon?: boolean;
}

/** The strip of controls over every level: title, clock, count, hints, pause, subtitles. */
export class layer extends HintButton {
	titleLabel!: Label;
	titleMaskNode!: Node;
	/** Its parent is the clock's frame. */
	timeLabel!: Label;
	timeSprite!: Sprite;
	addTimeBtnNode!: Node;
	ziMu!: Node;
	ziMuLabel!: Label;
	progressBar!: ProgressBar;
	progressLabel!: RichText;
	rePlayBtnNode!: Node;
	/** What the lower buttons lie on. */
	groundNode!: Node;

	declare uiScript: PanelLevel;

	/** Seconds left, of so many. */
	time = 0;
	totalTime = 0;
	/** The clock runs. */
	isStart = false;
	/** How many steps are counted, what each adds, and how many are done. */
	totalCount = 0;
	oneCount = 0;
	curCount = 0;
	/** Begins the level, once. */
	callBack: (() => void) | null = null;
	private titleIn = false;

	init(
		config: LevelConfig,
		level: PanelLevel,
		totalCount = 0,
		oneCount = 1,
		callBack: (() => void) | null = null,
	): void {
		this.config = config;
		this.uiScript = level;
		level.layerScript = this;
		this.time = config.time;
		this.totalTime = config.time;
		this.totalCount = totalCount;
		this.oneCount = oneCount;
		this.callBack = callBack;
		this.freeHints = new FreeHints(this.red_bd, this.red_bdLabel);
		this.slideTitleIn();
		this.showProgress(0);
		this.loadRows();
		GameApp.audioManager.playMusic(config.bgm || "bgm");
		this.showControls();
		this.after(0.5, () => this.testLevel());
		offerAdvertPlaces(this, "msg_ad7", [this.node.child("backBtn"), 15], [this.addTimeBtnNode, 15]);
		this.showPlace();
		GameApp.eventManager.emit("hidebanner");
	}

	override start(): void {
		const bus = GameApp.eventManager;
		bus.on("updateTipsArray", this.updateTipsArray, this);
		bus.on("isStartEventNotOnce", this.isStartEvent, this);
		bus.on("showProgress", this.showProgress, this);
		bus.on("stopTime", this.stopTime, this);
		bus.on("reduceTime", this.reduceTime, this);
		bus.once("isStartEvent", this.isStartEvent, this);
		PlatformManager.getInstance().startRecord();
	}

	override onDisable(): void {
		GameApp.eventManager.forget(this);
	}

	// ---- title and start

	private slideTitleIn(): void {
		this.titleLabel.text = this.config.title;
		this.titleMaskNode.width = 0;
		tween(this.titleMaskNode)
			.to(0.5, { width: TITLE_WIDTH })
			.call(() => {
				this.titleIn = true;
				this.startLevel();
			})
			.start();
	}

	/** The level begins when its title stands and its steps are known, or cannot be had. */
	private startLevel(): void {
		if (!this.titleIn || !this.rowsKnown) return;
		const { callBack } = this;
		this.callBack = null;
		callBack?.();
	}

	private loadRows(): void {
		const { tipType, configId } = this.config;
		if (tipType === "D" || tipType === "F") return;
		this.rowsKnown = false;
		GameApp.assetsManager.loadAnswerJsonsById(`${configId}`, (rows) => {
			if (!this.valid) return;
			for (const row of rows ?? []) this.tipArray.push({ ...row, state: 0 });
			this.rowsKnown = true;
			this.startLevel();
		});
	}

	private showControls(): void {
		this.ziMu.active = false;
		this.groundNode.active = !this.uiScript.fillsScreen;
		const timed = this.config.time > 0;
		const frame = this.timeLabel.node.parent;
		if (frame) frame.active = timed;
		this.addTimeBtnNode.active = timed;
		if (timed) this.drawClock();
		// Without a clock beside it the title stands in the middle.
		else {
			this.titleMaskNode.x = -this.titleLabel.node.width / 2;
			this.moveTo(this.progressBar.node, { left: CORNER });
		}
		this.showTipAdNode(this.config.tipType !== "A" && this.config.tipType !== "B");
		const { isShowWebBtn, isShowRePlay } = GameApp.dataManager;
		this.rePlayBtnNode.active = isShowWebBtn && isShowRePlay;
	}

	/** Says on which page of the level select the level stands; for those who test it in a browser. */
	private showPlace(): void {
		const label = this.node.child("particulars");
		if (!label) return;
		const { levelList, moreLevelGroup, isShowLevelPlaceBtn } = GameApp.dataManager;
		const browser = engine.host === "desktop-browser" || engine.host === "mobile-browser";
		label.active = browser && !PlatformConfig.isDebug && isShowLevelPlaceBtn;
		const text = label.children[1]?.get(Label);
		if (!label.active || !text) return;
		const place = Math.max(
			0,
			levelList.findIndex((entry) => entry.levelId === this.config.configId),
		);
		text.text =
			this.config.group === moreLevelGroup
				? `救救我 - ${this.config.levelName}`
				: `第${Math.floor(place / PAGE) + 1}页 - ${this.config.levelName}`;
	}

	// ---- clock

	override update(dt: number): void {
		this.freeHints.show();
		const { uiManager } = GameApp;
		const { isDecided, isWon } = this.uiScript;
		// Whoever takes a lost move back has as much time as before. After a win the clock runs on, and ends nothing.
		const stands = isDecided && !isWon;
		if (!this.isStart || !this.config.time || stands || uiManager?.hasPopup()) return;
		if (this.time > 0) {
			this.time -= dt;
			this.drawClock();
		}
		// Again and again: another popup may have taken the place of the one that asks, or a revive its level back.
		if (this.time <= 0 && !isDecided && !uiManager?.loadingMask.active) this.runOut();
	}

	/** It ticks with the seconds: a gauge that creeps on would have every frame drawn. */
	private drawClock(): void {
		const left = Math.max(0, Math.ceil(this.time));
		this.timeLabel.text = `${left}s`;
		const amount = left / this.totalTime;
		if (this.timeSprite.fillAmount !== amount) this.timeSprite.fillAmount = amount;
	}

	private runOut(): void {
		const isOver = () => this.valid && this.time <= 0 && !this.uiScript.isDecided;
		GameApp.uiManager?.showPopup(
			"AddTimePopup",
			(popup) => {
				// Time may have been bought, or the level decided, while it was on its way.
				if (isOver()) popup.get(AddTimePopup)?.init(this.config, this);
				else popup.destroy();
			},
			true,
			() => {
				// Nobody can buy time without it: the level goes on, but not without a limit.
				if (isOver()) this.addTime(GameApp.appConst.addTime);
			},
		);
	}

	isStartEvent(): void {
		this.isStart = true;
	}

	stopTime(): void {
		this.isStart = false;
	}

	/** A mistake costs time. */
	reduceTime(): void {
		if (!this.timeLabel.node.parent?.active || this.uiScript.isDecided) return;
		const ranOut = this.time > 0 && this.time <= GameApp.appConst.errorTime;
		this.time = Math.max(0, this.time - GameApp.appConst.errorTime);
		this.drawClock();
		if (ranOut) this.runOut();
	}

	/** More time has been earned. */
	addTime(seconds: number): void {
		this.time += seconds;
		this.totalTime += seconds;
		this.drawClock();
	}

	/** Moves the button for more time beneath the clock, for levels that need the lower corner. */
	raiseAddTime(): void {
		this.moveTo(this.addTimeBtnNode, BELOW_CLOCK);
	}

	/** Keeps a part of the panel to other edges of the screen. */
	private moveTo(part: Node, edges: Partial<Align>): void {
		const align = part.get(Align);
		if (!align) return;
		Object.assign(align, edges);
		align.apply();
	}

	clickAddTimeBtn(): void {
		if (this.uiScript.isDecided) return;
		this.click();
		watchVideo(
			() => {
				reportVideo(this.config, "加时");
				if (!this.valid) return;
				this.addTime(GameApp.appConst.addTime);
				GameApp.uiManager?.clearPopup("AddTimePopup");
			},
			() => this.resume(),
		);
	}

	// ---- count

	showProgress(n: number = this.oneCount): void {
		this.progressBar.node.active = this.totalCount > 0;
		if (!this.totalCount) return;
		this.curCount += n;
		this.progressLabel.text = `<color=#FF5A00>${this.curCount}</c><color=#815D45>/${this.totalCount}</color>`;
		this.progressBar.progress = this.curCount / this.totalCount;
	}

	// ---- steps and hints

	/** An answer has been found: ticks its hint and raises the count. */
	updateTipsArray(id?: number | string): void {
		const { tipType } = this.config;
		const reopened = tipType === "C" && id !== undefined && `${id}` === `${this.curTipId}`;
		if (tipType === "F") this.showProgress();
		else if (tipType !== "D") this.markDone(id);
		if (reopened || tipType === "D" || tipType === "F") this.showTipAdNode();
		if (tipType === "D") this.greyTips(Number(id) === -1);
		if (tipType === "E") this.showTipAdNode(this.checkTypeCIsLook());
		if ((tipType === "C" || tipType === "E") && this.checkAllAnswerRight()) this.greyTips(true);
	}

	private markDone(id: number | string | undefined): void {
		const row = this.tipArray.find((one) => `${one.id}` === `${id}`);
		if (!row) return;
		row.state = 2;
		if (Number(row.isRight) === 1) this.showProgress();
	}

	// ---- subtitles

	/** Shows a line's text while it is spoken. */
	showZiMuLabel(line: SpeakLine, done?: () => void): void {
		this.ziMu.active = true;
		this.ziMuLabel.text = line.zimu;
		const end = () => {
			this.hideZiMuLabel();
			done?.();
		};
		GameApp.audioManager.speak(line.sound, end, this.uiScript);
	}

	hideZiMuLabel(): void {
		this.ziMu.active = false;
	}

	/** Lets subtitles stand above the strip of things that a level has at the lower edge, or above two of them. */
	raiseZiMu(strips = 1): void {
		const align = this.ziMu.get(Align);
		if (align) align.bottom = SUBTITLE + strips * STRIP;
	}

	// ---- buttons

	clickBackBtn(): void {
		if (this.uiScript.isDecided) return;
		this.click();
		GameApp.uiManager?.showPopup("PausePopup", (popup) => popup.get(PausePopup)?.init(this.config));
	}

	clickRePlayBtn(): void {
		this.click();
		GameApp.audioManager.stopAllEffect();
		restartLevel(this.config);
	}

	// ---- the run through all levels, for testers

	testLevel(): void {
		const data = GameApp.dataManager;
		if (!data.IsStartTestLevels) return;
		const levels = data.getLevelConfigByType();
		if (data.TestlevelsNumber >= levels.length - 1) {
			data.TestlevelsNumber = 0;
			data.IsStartTestLevels = false;
			GameApp.uiManager?.showToast("测试完成,关卡全部正常");
			return;
		}
		const next = levels[++data.TestlevelsNumber];
		console.info("😎开始测试  ", next.levelName);
		openLevel(
			next,
			() => this.releaseLevelPrefab(),
			() => console.info(`🟢 Level${next.configId} 测试成功😁`),
		);
	}

	/** Frees what the level has brought. */
	releaseLevelPrefab(): void {
		const name = `Level${this.config.configId}`;
		GameApp.assetsManager.removeBundle(name);
		console.info("释放", name);
	}
}
