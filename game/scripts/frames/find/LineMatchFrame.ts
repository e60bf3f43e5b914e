import { holds, type Node, Skeleton, type TouchEvent, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { shakeHead } from "../../toolkit/gestures";
import { PointConvert } from "../../utils/PointConvert";
import { LineColumnsFrame, WHITE } from "./LineColumnsFrame";
import { lastWord } from "./lastWord";
import { nearestMarvels } from "./onlookers";

/** Seconds in which what has been joined can be read once more. */
const READ = 2;

/** How the items of a wrong line shake: seconds, and how far from their places. */
const SHAKE = [
	[0.05, 21, 21],
	[0.04, 21, -21],
	[0.05, -21, 21],
	[0.05, 20, 20],
	[0.1, 0, 0],
] as const;

/** Join each item of the left column to its partner in the right one, by drawing a line or by tapping both. */
export abstract class LineMatchFrame extends LineColumnsFrame {
	override readonly fillsScreen = true;
	/** The selected item. */
	startPoint: Node | null = null;
	/** The item of the other column that the finger has met last. */
	endPoint: Node | null = null;
	/** The item on which the finger came down, until it leaves it. */
	private pressed: Node | null = null;

	override init(levelConfig: LevelConfig): void {
		super.init(levelConfig);
		this.registerEvent();
		this.showUI();
	}

	/** Finds the parts of the scene, brings the panel, and fills the columns. */
	showUI(): void {
		const part = (name: string) => this.nodeDict.get(name) ?? this.node;
		this.content1 = part("content1");
		this.content2 = part("content2");
		this.lineNode = part("lineNode");
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
		this.lineConfig = GameApp.dataManager.getFillLineConfig(this.levelConfig.configId);
		GameApp.uiManager?.addLayer(this.levelConfig, this);
		this.state = 1;
		this.initContent();
	}

	private isJoined(item: Node): boolean {
		return !!this.blackDict.get(item.name);
	}

	// ---- touches

	override onTouchStartCallback(event: TouchEvent): void {
		super.onTouchStartCallback(event);
		this.pressed = this.state === 0 ? null : this.touchFontItem(event);
	}

	override onTouchMoveCallback(event: TouchEvent): void {
		if (this.state === 0) return;
		// A finger that leaves the item on which it came down draws a line from there, whatever was selected.
		if (this.pressed && !this.isJoined(this.pressed) && !this.isOver(this.pressed, event)) {
			this.clearSelect();
			this.startPoint = this.pressed;
			this.showSelect(this.pressed);
			this.pressed = null;
		}
		if (!this.startPoint) return;
		const from = this.lineEndOf(this.startPoint);
		this.drawLine(from, PointConvert.worldConvertLocalPointAR(this.lineNode, event.location), this.getLine());
		this.touchFontItem(event);
	}

	override onTouchEndCallback(event: TouchEvent): void {
		this.pressed = null;
		if (this.state === 0 || !this.startPoint) return;
		this.touchFontItem(event, true);
		this.rightLogic();
	}

	/** An item is as large as what it shows, unless it has an area for touches. */
	private isOver(item: Node, { location }: TouchEvent): boolean {
		return holds((item.child("rect") ?? item).worldBox(), location);
	}

	/** Selects what the finger has met, or makes it the other end of the line. */
	touchFontItem(event: TouchEvent, ended = false): Node | null {
		const items = [...this.content1.children, ...this.content2.children];
		const met = items.find((item) => !this.isJoined(item) && this.isOver(item, event));
		if (met) this.meet(met, ended);
		else {
			this.hideSelect(this.endPoint);
			this.endPoint = null;
		}
		return met ?? null;
	}

	private meet(item: Node, ended: boolean): void {
		if (this.startPoint && this.info(this.startPoint)?.dir !== this.info(item)?.dir) {
			if (ended) return;
			this.hideSelect(this.endPoint);
			this.endPoint = item;
			this.showSelect(item);
			return;
		}
		if (this.startPoint && !ended) {
			this.hideSelect(this.endPoint);
			return;
		}
		this.clearSelect();
		this.startPoint = item;
		this.showSelect(item);
	}

	/** Shows an item in the colour of the line in progress. */
	showSelect(item: Node): void {
		item.color = this.getLine().color;
	}

	/** A joined item keeps its colour. */
	hideSelect(item: Node | null): void {
		if (item && !this.isJoined(item)) item.color = WHITE;
	}

	/** Nothing is selected any more. */
	clearSelect(): void {
		this.hideSelect(this.startPoint);
		this.hideSelect(this.endPoint);
		this.startPoint = null;
		this.endPoint = null;
	}

	// ---- judging

	/** The finger has been lifted with an item selected. */
	rightLogic(): void {
		const { startPoint, endPoint } = this;
		if (!startPoint) return;
		if (!endPoint) {
			if (this.info(startPoint)?.dir === "left") this.playSound(startPoint);
			this.clearLine();
			return;
		}
		if (this.info(startPoint)?.id === this.info(endPoint)?.id) {
			GameApp.audioManager.playEffect("yes");
			this.join(startPoint, endPoint);
			this.showRight(endPoint);
			this.checkResult();
		} else this.showWrong(startPoint, endPoint);
		this.startPoint = null;
		this.endPoint = null;
	}

	/** Joins a pair for good; the next line gets a colour of its own. */
	private join(a: Node, b: Node): void {
		const line = this.getLine();
		this.drawLine2(a, b, line);
		this.lockItem(a, line.color);
		this.lockItem(b, line.color);
		nearestMarvels(this.node, b);
		this.curLine = null;
	}

	private showWrong(start: Node, end: Node): void {
		this.state = 0;
		this.reduceTimeLogic();
		this.drawLine2(start, end, this.getLine());
		this.showShake(start);
		// Meanwhile the line stands, and no other one can be drawn.
		this.showShake(end, () => {
			if (!this.isDecided) this.state = 1;
			this.clearLine();
			this.clearSelect();
		});
		shakeHead(this.nodeDict.get("watcher"));
		GameApp.audioManager.playEffect("ao");
	}

	/** Shakes an item; then it is no longer selected, and `done` is called. */
	showShake(item: Node, done?: () => void): void {
		const { x, y } = item;
		const motion = tween(item);
		for (const [seconds, right, up] of SHAKE) motion.to(seconds, { x: x + right, y: y + up });
		motion
			.call(() => {
				this.hideSelect(item);
				done?.();
			})
			.start();
	}

	/** A wrong pair costs time. */
	reduceTimeLogic(): void {
		GameApp.eventManager.emit("reduceTime");
	}

	/** Marks an item as joined. */
	lockItem(item: Node, color: number): void {
		this.blackDict.set(item.name, true);
		tween(item)
			.to(0.1, { scale: 1.2 })
			.to(0.1, { scale: 1 })
			.to(0.1, { scale: 0.8 })
			.to(0.1, { scale: 1 })
			.start();
		item.color = color;
	}

	/** Counts a pair; the last one wins. */
	checkResult(): void {
		if (!this.content1.children.every((item) => this.isJoined(item))) {
			GameApp.eventManager.emit("updateTipsArray");
			return;
		}
		GameApp.eventManager.emit("updateTipsArray", -1);
		this.showWin();
	}

	protected override winDelay = 3;

	override showWin(): void {
		GameApp.eventManager.emit("stopTime");
		this.winDelay = lastWord(this, READ, "content1", "content2", "lineNode", "onlookers") || this.winDelay;
		super.showWin();
	}

	private partnerOf(left: Node): Node | undefined {
		return this.content2.children.find((item) => this.info(item)?.id === this.info(left)?.id);
	}

	/** Joins the next pair by itself. */
	ShowDTips(): void {
		const left = this.content1.children.find((item) => !this.isJoined(item));
		const right = left && this.partnerOf(left);
		if (!left || !right) return;
		this.clearSelect();
		this.join(left, right);
		this.showRight(right);
		this.after(0.1, () => this.checkResult());
	}

	// ---- sounds

	/** The speakers of the left column rest. */
	stopAllSound(): void {
		if (this.itemType) for (const item of this.content1.children) this.moveSpeaker(item, "idle");
	}

	private moveSpeaker(item: Node, animation: "idle" | "play"): void {
		if (this.itemType) item.find("laba/ani")?.get(Skeleton)?.play(animation, true);
	}

	/** Plays an item's clip; its speaker moves meanwhile. */
	playSound(item: Node, done?: () => void): void {
		this.stopAllSound();
		const sound = this.info(item)?.sound;
		if (!sound) return;
		this.moveSpeaker(item, "play");
		this.showSpeak(sound, () => {
			this.moveSpeaker(item, "idle");
			done?.();
		});
	}

	/** Plays the clip of a joined item. */
	showRight(item: Node): void {
		this.stopAllSound();
		this.showSpeak(this.info(item)?.sound ?? "");
	}

	/** Lets a clip be heard. */
	showSpeak(clip: string, done?: () => void): void {
		GameApp.audioManager.speak(clip, done, this);
	}
}
