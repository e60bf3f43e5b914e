import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { ThingTray, type TrayThing } from "./ThingTray";
import { ToolkitFrame } from "./ToolkitFrame";

/** A tool of a level's tray. */
export interface ToolTableEntry {
	/** What stands under it, and the key of the target that takes it. */
	readonly name: string;
	readonly answerId: number;
	/** Its picture is "img/<icon>". */
	readonly icon: string;
	/** The figure that shows the tool at work, and its animations: once, then for good. */
	readonly spine?: string;
	readonly anim?: readonly [work: string, after: string];
	/** The tools that can be used from then on. */
	readonly opens?: readonly string[];
	/** A line that is heard, without a bubble. */
	readonly voice?: number;
	/** Used before so many others, it loses the level. */
	readonly needs?: number;
	/** It can be used again: it stays in the tray. */
	readonly stays?: boolean;
}

interface Tool extends TrayThing {
	readonly entry: ToolTableEntry;
}

/** How far above or below the place of work automatic play may drop a tool. */
const AI_REACH = 200;

/**
 * Pull tools out of a tray and use them on somebody, or on something. Most tools must wait for others; one that comes
 * last loses the level when it is used too early.
 */
export abstract class ToolTrayFrame extends ToolkitFrame {
	/** The tools, in the order of the tray. */
	abstract readonly config: readonly ToolTableEntry[];
	/** The node that carries the tools' targets. */
	protected target = "Trigger/jiao";
	/** What is said before automatic play begins. */
	protected intro: readonly number[] = [];
	/** How many tools have been used. */
	allCount = 0;
	protected tray!: ThingTray<Tool>;

	/** The tools are there from the beginning. A level where they come later calls `showPropList` itself. */
	protected initData(): void {
		this.showPropList();
	}

	/** Lays the tools out. */
	showPropList(): void {
		this.tray = new ThingTray<Tool>(this, () => GameApp.audioManager.playEffect("ao"));
		this.tray.fill(
			this.config.map((entry) => ({
				key: entry.name,
				caption: entry.name,
				icon: `img/${entry.icon}`,
				stays: entry.stays,
				entry,
			})),
		);
	}

	protected opening(): void {
		this.say(...this.intro, () => {
			if (!GameApp.dataManager.isAiPlay) return;
			this.showMask();
			GameApp.eventManager.emit("isStartEvent");
			this.aiLogic();
		});
	}

	/** A tool has been taken: it does its work, and its answer counts. */
	locigCommon(_tool: Node | null, _target: Node | null, name: string): void {
		const entry = this.config.find((one) => one.name === name);
		if (!entry || this.isDecided) return;
		// What is only put on needs no time.
		if (!entry.anim?.[0].startsWith("idle")) this.showMask();
		if (this.allCount < (entry.needs ?? 0)) this.loseComm(entry);
		else this.correctLogic(entry);
		this.work(entry);
	}

	/** The tool at work; input opens when it is done. */
	protected work({ spine, anim }: ToolTableEntry): void {
		const figure = spine && this.findSkeletonComponentByName(spine);
		if (!figure || !anim) {
			this.hideMask();
			return;
		}
		figure.node.active = true;
		this.playSpine(figure, anim[0], false, () => {
			this.playSpine(figure, anim[1], true);
			this.hideMask();
		});
	}

	/** A tool at the right time. */
	protected correctLogic(entry: ToolTableEntry): void {
		const targets = this.thing(this.target);
		for (const name of entry.opens ?? []) this.setTrigger(targets, name);
		if (entry.voice) this.showSpeakNokuang(entry.voice);
		GameApp.audioManager.playEffect("yes");
		this.allCount++;
		this.updateTipsArray(entry.answerId);
	}

	/** A tool that should have waited for the others. */
	protected abstract loseComm(entry: ToolTableEntry): void;

	checkWin(): void {
		if (this.allRight() && this.decide()) this.finish();
	}

	/** All tools have been used: the last scene, and the result. */
	protected abstract finish(): void;

	/** Automatic play: drops any tool about where it is needed, until none is left. */
	aiLogic(): void {
		const place = this.thing(this.target);
		if (!place || this.isDecided) return;
		const { x, y } = this.node.toLocal(place.toWorld());
		this.tray.dropAny({ x, y: y + (2 * Math.random() - 1) * AI_REACH }, () => this.aiLogic());
	}
}
