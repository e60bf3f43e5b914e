import { Component, engine, type Node, report, Skeleton, serviceTimer } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { keepWin } from "../../screens/keepWin";
import type { layer } from "../../screens/layer";
import { ResultPopup } from "../../screens/ResultPopup";
import { lookAround } from "../../toolkit/attention";
import { ABOVE } from "../../toolkit/freeScreen";
import type { Drop } from "../../toolkit/LevelAnswers";
import { MaskUtils } from "../../utils/MaskUtils";
import { clearAway, clearScore } from "./clearing";
import { type Lines, parted } from "./lines";
import { SeenEnough } from "./SeenEnough";
import { VainMoves } from "./VainMoves";

/** What a figure loops while it speaks, and at rest; its name where it isn't the role's. */
export type Speaking = readonly [speaking: string, resting: string, figure?: string];

/** A skin under all others once the level is won: figures without another face smile. */
export const GLAD = "glad";
/** The same while a move loses the level. */
export const STARTLED = "startled";
/** A skin for figures in trouble, until half of the answers have been found, or the level is won. */
export const UNEASY = "uneasy";
/** An animation for a figure that lacks nothing any more. */
export const EASED = "eased";
/** An animation for a figure at rest, once half of the answers have been found. */
export const LATER = "later";

/** Seconds until a result that couldn't be fetched is asked for again. */
const RETRY = 5;

/** People who all "say" something when they speak, and are "idle" then: for a level's `speakers`. */
export const talkers = (...roles: readonly string[]): Readonly<Record<string, Speaking>> =>
	Object.fromEntries(roles.map((role) => [role, ["say", "idle"]]));

/** What every level is: it has its record and its panel, covers the screen, and ends once. */
export abstract class LevelBase extends Component {
	/** Its row of the level table. */
	levelConfig!: LevelConfig;
	/** The in-level panel; absent until it has arrived. */
	layerScript: layer | null = null;
	/** Set by the first decision (won or lost); every later one is ignored until a revive has been taken. */
	isDecided = false;
	/** How it was decided. */
	isWon = false;
	/** Knows whether the player is stuck: whatever helps by itself asks it. */
	readonly vainMoves = new VainMoves(() => this.help());
	private isSettled = false;
	protected readonly seenEnough = new SeenEnough(this, () => this.cutShort());
	/** The player doesn't want to see more of the last scene. */
	private isCutShort = false;
	/** Brings the result that waits. */
	private bringResult = () => {};
	/** Shows the buttons again that have gone with the last decision. */
	private bringBack: () => void = () => {};
	/** Whether a tall screen shows more above the level alone, and not below it as well. */
	protected standsLow = true;
	/** Whether something of the scene stands between the panel's buttons, which then have no ground of their own. */
	readonly fillsScreen: boolean = false;
	/** Figures that move while they speak in a bubble, by their roles: what they loop then, and at rest. */
	protected speakers: Readonly<Record<string, Speaking>> = {};

	override onLoad(): void {
		this.coverScreen();
		engine.scene.on("resize", this.coverScreen, this);
	}

	override onDestroy(): void {
		this.seenEnough.end();
		GameApp.eventManager.forget(this);
		engine.scene.off("resize", undefined, this);
	}

	/** Called by the opener, once, when the level stands in the scene. */
	init(levelConfig: LevelConfig): void {
		this.levelConfig = levelConfig;
		lookAround(this.node);
	}

	/**
	 * An item has been let go after a drag. Every item that can be given comes by here, taken or not; lines and tiles don't.
	 * Whoever overrides it calls super.
	 */
	dropped(drop: Drop): void {
		if (!drop.takers.length) this.notTaken(drop);
	}

	/** No target takes the item: it goes back to its place after this. */
	protected notTaken(_drop: Drop): void {
		this.vainMoves.add();
	}

	/** The player is stuck, and has made another move in vain: what only waits for that comes now. */
	protected help(): void {}

	/** The figure that speaks in a role at this moment, where several share it: each has its own voice. */
	speaksAs(role: string): string {
		return role;
	}

	/** Nothing that the player does counts now: the level is decided, or lies beneath a popup. */
	protected get isOutOfPlay(): boolean {
		return this.isDecided || !!GameApp.uiManager?.hasPopup();
	}

	/** Says lines in turn, and then does what follows. A level without speech does so at once. */
	protected say(...lines: Lines): void {
		parted(lines).after?.();
	}

	/**
	 * Decides the level: input stays closed from here on. A win counts from this moment, whatever the player does until he
	 * sees the result. False when it was decided before.
	 */
	protected decide(won = false): boolean {
		const closes = won && this.isSettled && this.isDecided;
		if (closes) this.isSettled = false;
		// The last right answer is still to be seen there.
		if (won && !this.isSettled && (closes || !this.isDecided))
			clearScore(this.node, this.layerScript?.node ?? null);
		if (closes || !this.isDecided) {
			this.isCutShort = false;
			this.seenEnough.begin();
		}
		if (this.isDecided) return closes;
		this.isDecided = true;
		this.isWon = won;
		if (!won) this.vainMoves.add();
		this.bringBack = clearAway(this.node, this.layerScript?.node ?? null, won);
		MaskUtils.getInstance().keepClosed(true);
		if (won) {
			keepWin(this.levelConfig);
			this.feel(UNEASY, false);
			this.feel(GLAD);
		}
		// More time is of no use now, and to refuse it must not lose the level.
		GameApp.uiManager?.clearPopup("AddTimePopup");
		return true;
	}

	/** A line in a bubble begins or ends. A figure that is busy with a motion goes on with it. */
	talk(role: string, isTalking: boolean): void {
		if (!this.speakers[role]) return;
		const [speaking, resting, name = role] = this.speakers[role];
		const skeleton = this.whoSpeaksAs(role);
		if (skeleton?.isBusy && skeleton.animation !== resting && skeleton.animation !== speaking) return;
		const motion = isTalking ? speaking : resting;
		if (!skeleton?.play(motion, true)) {
			report(`"${name}" of ${this.node.name} has no animation "${motion}"`);
			return;
		}
		// Whatever the figure has done before: its end has been cut.
		skeleton.onComplete = null;
	}

	/** The figure that moves while it speaks in a role. */
	protected whoSpeaksAs(role: string): Skeleton | null {
		const [, , name = role] = this.speakers[role] ?? [];
		const isHis = (one: Node) => one.name === name && one.get(Skeleton);
		return this.node.descendants().find(isHis)?.get(Skeleton) ?? null;
	}

	/** Everybody there who has no other face shows this one, or no longer. */
	protected feel(mood: string, feels = true, there = this.node): void {
		for (const node of there.descendants()) {
			const figure = node.get(Skeleton);
			if (!figure?.hasSkin(mood)) continue;
			figure.takeOff(mood);
			if (feels) figure.skin = `${mood} ${figure.skin}`;
		}
	}

	/**
	 * Decides the level, says its last lines, and opens the result so many seconds later. With a function at the end
	 * the player may take the last move back: it puts the scene in order again.
	 */
	protected endLevel(won: boolean, seconds: number, ...lastLines: Lines): void {
		if (!this.decide(won)) return;
		const { ids, after: takeBack } = parted(lastLines);
		this.say(...ids, () => this.showResult(won, seconds, takeBack));
	}

	/**
	 * The last answer has been found, and its scene is still to come: nothing can lose the level any more. The next
	 * decision, after that scene, closes it.
	 */
	protected settle(): void {
		if (this.isDecided) return;
		this.isSettled = true;
		this.decide(true);
		this.seenEnough.end();
	}

	/** The player has seen enough of the last scene: it ends, and the result comes. */
	protected cutShort(): void {
		this.isCutShort = true;
		this.bringResult();
		GameApp.audioManager.stopAllEffect();
	}

	/** Opens the result of a level that `decide` has closed: for one whose last scene takes its own time. */
	protected showResult(won: boolean, seconds: number, takeBack?: () => void): void {
		if (won) keepWin(this.levelConfig);
		const revive = () => {
			this.isDecided = false;
			MaskUtils.getInstance().keepClosed(false);
			takeBack?.();
			this.bringBack();
		};
		const open = (popup: Node) => {
			const result = popup.get(ResultPopup);
			if (takeBack) result?.init(this.levelConfig, won, true, revive);
			else result?.init(this.levelConfig, won);
		};
		const show = () => {
			this.seenEnough.end();
			this.bringResult = () => {};
			// What was still to come would be heard beneath it.
			if (this.isCutShort && won) this.cancelAll();
			// Without its result a level would never end.
			GameApp.uiManager?.showPopup("ResultPopup", open, true, () => serviceTimer(this, RETRY, show));
		};
		const cancel = serviceTimer(this, this.isCutShort ? 0 : seconds, show);
		this.bringResult = () => {
			cancel();
			show();
		};
	}

	/** The level stands as low as its place allows. The root takes touches itself, so it must reach to all edges. */
	private coverScreen(): void {
		const { y, width, height } = engine.view;
		const low = this.standsLow ? Math.max(0, Math.min(-y, ABOVE + y)) : 0;
		this.node.y = -low;
		this.node.setSize(width, height + 2 * low);
	}
}
