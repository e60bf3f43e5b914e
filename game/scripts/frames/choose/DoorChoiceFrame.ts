import { Label, type Node, type Skeleton, Sprite, stopTweens, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { reportVideo, watchVideo } from "../../screens/watchVideo";
import { MathUtil } from "../../utils/MathUtil";
import { type Cues, hide, moveTo, say, show, wear } from "../shared/cues";
import { UNEASY } from "../shared/LevelBase";
import type { Voice } from "../shared/StageFrame";
import { ToolkitFrame } from "../shared/ToolkitFrame";

/** Shows `who` in the place of the door, with the player's figure near and to the left. */
export const meet = (who: string): Cues => [
	hide("men"),
	show(who),
	moveTo("walk", 0, { x: -135, y: 75, scale: 1.08 }),
];

/** Whether the left and the right leaf of a turn are right. */
export type DoorTurn = readonly [left: boolean, right: boolean];

/** Turns by the right side of each: "l" left, "r" right, "b" both. */
export function doorTurns(sides: string): DoorTurn[] {
	return [...sides].map((side) => [side !== "r", side !== "l"]);
}

/** The leaves of the door, as its nodes lie on its bone. */
const LEAVES = "BONE_NODES/BONE:root/BONE:bone";
/** Where the player's figure stands for each leaf. */
const SIDES = [-124.938, 173.933] as const;
/** Seconds that it takes to get there. */
const STEP = 0.2;
/** The speed of a first pair that comes slower. */
const FIRST = 0.4;
/** Seconds that are counted down before the door goes on after a pause. */
const COUNTDOWN = 3;

/** How automatic play taps: seconds a turn, give or take some, and taps a turn at most. */
const PACES = {
	quick: { seconds: 1, spread: 0.3, taps: 2 },
	slow: { seconds: 2.5, spread: 0.3, taps: 2 },
	tiring: { seconds: 1, spread: 0.15, taps: 3 },
} as const;

/**
 * A door comes nearer with something on each of its two leaves, and the player's figure steps before one of them. When
 * the door has come through, the pick is judged, and the next pair comes.
 */
export abstract class DoorChoiceFrame extends ToolkitFrame {
	/** The right sides, a row a turn. */
	abstract corr: readonly DoorTurn[];
	/** The figure that the player moves. */
	protected hero = "nv";
	/** The path of the leaves' pictures, without turn and leaf. */
	readonly pictures: string = "Img/daoju";
	/** The lines about the first turn's right pick and its wrong one, which those of later turns follow, and one for no pick. */
	readonly remarks: { readonly right?: number; readonly wrong?: number; readonly none?: number } = {};
	/** Wrong picks that are forgiven; the next one loses at once. */
	protected mistakes = 0;
	/** Every right turn is an answer, and the level is decided after the last one: all of them must be found. */
	protected decidesAtLast = false;
	/** The player hears whether a pick was right. */
	protected tells = true;
	/** The same when nothing has been picked. */
	protected tellsNone = true;
	/**
	 * What goes on while a pick is talked about: nothing, the next one (it counts, but the door stands), or the door as
	 * well.
	 */
	protected goesOn: "nothing" | "picking" | "door" = "nothing";
	/** How automatic play taps; when "tiring", it errs more and more often. */
	protected pace: keyof typeof PACES = "quick";

	/** The first pair comes slower: the player still looks for what he can press. */
	protected startsSlowly = false;

	protected override voice: Voice = "clip";
	protected override introWaits = false;

	/** The turn, from 0. */
	count = 0;
	/** The wrong picks so far. */
	errorCount = 0;
	/** Whether the side picked last in this turn is right; null while none is picked. */
	nowCorr: boolean | null = null;
	/** How often the door has been slowed down, and once. */
	countSpeed = 1;
	/** A hint or a menu is open, or the countdown after it runs. */
	isPuaseLevel = false;
	/** A popup lies over the door. */
	private isCovered = false;
	/** The door stands still while something is said. */
	private isHeld = false;
	private stopCountdown = () => {};
	private loseProbability = 1;
	private tapsLeft = 0;
	private tapsRight = false;

	override init(levelConfig: Parameters<ToolkitFrame["init"]>[0]): void {
		super.init(levelConfig);
		GameApp.eventManager.on("puaseLevel", this.puaseLevel, this);
		GameApp.eventManager.on("resumeLevel", this.resumeLevel, this);
	}

	override onDisable(): void {
		this.stopCountdown();
		super.onDisable();
	}

	protected override opening(): void {
		if (!this.introWaits) this.hideMask();
		this.perform(this.intro, () => {
			if (this.introWaits) this.hideMask();
			this.startDoor();
		});
	}

	/** Play begins: the door comes, again and again. */
	protected startDoor(): void {
		this.lastWords.gone();
		this.show(["touch", "men"]);
		this.setImg();
		this.sendDoor();
		if (this.startsSlowly && this.door) this.door.timeScale *= FIRST;
		this.playAi();
	}

	/** The door comes, and each time that it has come through the turn is judged. */
	protected sendDoor(): void {
		const { door } = this;
		this.playSpine(door, "men", true);
		if (door) door.onComplete = () => this.locigCommon();
	}

	protected get door(): Skeleton | null {
		return this.figure("men");
	}

	protected get heroFigure(): Skeleton | null {
		return this.figure(this.hero);
	}

	// ---- a turn

	/** The player steps to the left. */
	leftCall(): void {
		this.pick(0);
	}

	/** The player steps to the right. */
	RigthCall(): void {
		this.pick(1);
	}

	/** The last pick before the door comes through counts. */
	protected pick(side: 0 | 1): void {
		if (this.isDecided) return;
		this.lastWords.gone();
		this.nowCorr = this.corr[this.count][side];
		this.moveHero(SIDES[side]);
	}

	protected moveHero(x: number, seconds = STEP): void {
		const node = this.heroFigure?.node;
		if (!node) return;
		stopTweens(node);
		if (seconds) tween(node).to(seconds, { x }).start();
		else node.x = x;
	}

	/** Puts up the pictures or the texts of the turn. */
	setImg(): void {
		const turn = this.count;
		const leaves = this.door?.node.find(LEAVES)?.children ?? [];
		for (const side of [0, 1] as const) {
			const leaf: Node | undefined = leaves[side];
			const label = leaf?.get(Label);
			if (label) {
				label.text = this.leaf(side);
				continue;
			}
			GameApp.assetsManager.loadSpriteFrame2(this.node.name, this.leaf(side), (picture) => {
				const sprite = leaf?.get(Sprite);
				if (sprite?.valid && this.count === turn) sprite.picture = picture ?? null;
			});
		}
	}

	/** What a leaf shows in this turn: the path of its picture, or its text. */
	protected leaf(side: 0 | 1): string {
		return `${this.pictures}${this.count + 1}_${side + 1}`;
	}

	/** Doors that have come through don't come again. */
	canFollow(step: number): boolean {
		return step > this.count;
	}

	/** The door has come through: the pick is judged, and no pick is a wrong one. */
	override locigCommon(): void {
		if (this.isDecided) return;
		const pick = this.picked();
		this.showMask();
		if (pick !== null || this.tellsNone) GameApp.audioManager.playEffect(pick || !this.tells ? "yes" : "ao");
		if (!pick) this.errorCount++;
		else if (this.decidesAtLast) this.updateTipsArray(this.count + 1);
		this.react(pick);
		const isLast = this.count === this.corr.length - 1;
		const isLost = !this.decidesAtLast && this.errorCount > this.mistakes;
		// Who has lost gets the wrong thing, picked or not; as part of the loss, so that a revive takes it off again.
		if (!isLost) this.perform(this.worn(pick));
		if (this.decidesAtLast) this.answer(this.comment(pick), isLast);
		else if (isLost) this.loseCall(this.worn(false));
		else if (isLast) this.winCall();
		else this.answer(this.comment(pick), false);
	}

	/** Whether the turn's pick is right; null without one. */
	protected picked(): boolean | null {
		return this.nowCorr;
	}

	/** The figure puts on what it has picked, if it has such a skin: "right0" is the first turn's right thing, "wrong0" its wrong one. */
	private worn(pick: boolean | null): Cues {
		return pick === null ? [] : [wear(this.hero, `${pick ? "right" : "wrong"}${this.count}`)];
	}

	/** How the scene changes with a right pick, a wrong one (false) or none (null). */
	protected react(_pick: boolean | null): void {}

	/** What is shown and said after a pick while the door stands; without anything it runs on. */
	protected comment(pick: boolean | null): Cues {
		const { right, wrong, none } = this.remarks;
		if (pick === null) return none ? [say(none)] : [];
		const first = pick ? right : wrong;
		return first ? [say(first + this.count)] : [];
	}

	/** The figure steps back, the comment is played, and the next pair comes. */
	private answer(comment: Cues, isLast: boolean): void {
		const runsOn = this.goesOn === "door" && !isLast;
		this.isHeld = !runsOn && (comment.length > 0 || isLast);
		this.runDoor();
		this.moveHero(0);
		if (isLast && this.isRightThroughout) this.settle();
		this.after(STEP, () => {
			if (isLast) {
				this.perform(comment, () => this.decideAtLast());
				return;
			}
			this.nextPair();
			if (runsOn) this.goOn();
			else if (this.goesOn === "picking") this.hideMask();
			this.perform(comment, () => {
				if (!runsOn) this.goOn();
			});
		});
	}

	/** Puts up what the next turn is about. */
	protected nextPair(): void {
		if (this.startsSlowly && this.count === 0 && this.door) this.door.timeScale /= FIRST;
		this.nowCorr = null;
		this.count++;
		if (2 * this.count >= this.corr.length) this.feel(UNEASY, false);
		if (this.isStepAnswer) this.stepIndex++;
		this.setImg();
	}

	/** The next turn begins: nothing that was said hides what the door carries. */
	protected goOn(): void {
		this.lastWords.gone();
		this.isHeld = false;
		this.runDoor();
		this.hideMask();
		this.playAi();
	}

	private decideAtLast(): void {
		if (this.isRightThroughout) this.winCall();
		else this.loseCall();
	}

	private get isRightThroughout(): boolean {
		return !this.errorCount && this.allRight();
	}

	// ---- the end

	/** Decides the level: the door stands, and nothing goes on by itself. */
	protected override decide(won = false): boolean {
		if (!super.decide(won)) return false;
		this.stopCountdown();
		this.cancel(this.aiCall);
		this.runDoor();
		this.moveHero(0, 0);
		if (won) this.show(["touch", "speedCut"], false);
		return true;
	}

	/** Lets the lost turn come again. */
	protected override takeBack(): void {
		this.errorCount--;
		this.nowCorr = null;
		this.moveHero(0, 0);
		this.setImg();
		// A hint that was open when the level was lost is gone.
		this.stopCountdown();
		this.endPause();
		this.perform(this.revive ?? [], () => this.hideMask());
	}

	// ---- pause and speed

	/** The one place that says whether the door moves. */
	private runDoor(): void {
		const { door } = this;
		if (door) door.paused = this.isDecided || this.isPuaseLevel || this.isHeld;
	}

	/** Nobody can pick while a popup lies over the door, so that it has to wait for any of them. */
	override update(): void {
		const isCovered = !!GameApp.uiManager?.hasPopup() && !this.isDecided && !!this.door?.node.active;
		if (isCovered === this.isCovered) return;
		this.isCovered = isCovered;
		if (isCovered) this.puaseLevel();
		else this.resumeLevel();
	}

	/** A hint or a menu is opened. */
	puaseLevel(): void {
		GameApp.eventManager.emit("stopTime");
		this.isPuaseLevel = true;
		this.stopCountdown();
		this.runDoor();
	}

	/** It is closed: the door goes on after a countdown. */
	resumeLevel(): void {
		this.stopCountdown();
		if (this.isDecided) {
			this.endPause();
			return;
		}
		let left = COUNTDOWN;
		const label = this.thing("Countdown")?.get(Label);
		const show = (text: string) => {
			if (label) label.text = text;
		};
		show(`${left}`);
		const count = () => {
			left--;
			show(`${left}`);
			if (left > 0) return;
			this.stopCountdown();
			this.endPause();
		};
		this.every(1, count);
		this.stopCountdown = () => {
			this.cancel(count);
			show("");
		};
	}

	private endPause(): void {
		GameApp.eventManager.emit("isStartEventNotOnce");
		this.isPuaseLevel = false;
		this.runDoor();
	}

	/** Slows the door down, for a video. */
	setSpeed(): void {
		watchVideo(() => {
			const { door } = this;
			if (!this.valid || !door) return;
			this.countSpeed++;
			const label = this.thing("speedCut/0.5x")?.get(Label);
			if (label) label.text = `减速${Number((0.25 / this.countSpeed).toFixed(3))}x`;
			reportVideo(this.levelConfig, "降速");
			door.timeScale /= this.countSpeed;
		});
	}

	// ---- automatic play

	/** Plans the taps of a turn: the last one picks, those before it only wander. */
	playAi(): void {
		if (!GameApp.dataManager.isAiPlay || this.isDecided) return;
		GameApp.eventManager.emit("isStartEvent");
		const { seconds, spread, taps } = PACES[this.pace];
		const isTiring = this.pace === "tiring";
		this.tapsRight = Math.random() < (isTiring ? this.loseProbability : 0.85);
		if (isTiring) this.loseProbability = Math.max(0.5, this.loseProbability - 0.05);
		this.tapsLeft = MathUtil.randomNum(1, taps);
		this.cancel(this.aiCall);
		const interval = seconds / this.tapsLeft + (2 * Math.random() - 1) * spread;
		this.every(interval, this.aiCall, this.tapsLeft - 1);
	}

	aiCall(): void {
		const isLast = --this.tapsLeft === 0;
		const toLeft = isLast ? this.corr[this.count][0] === this.tapsRight : this.tapsLeft % 2 === 0;
		if (toLeft) this.leftCall();
		else this.RigthCall();
	}
}
