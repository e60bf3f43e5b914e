import type { Node } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { Collision } from "../../toolkit/Collision";
import { Glints } from "../../toolkit/Glints";
import { beckon } from "../../toolkit/gestures";
import { middleOf } from "../../toolkit/reach";
import { seenOf } from "../../toolkit/Triggers";
import { type TouchLike, touchedNode } from "../../toolkit/touchLike";
import { MathUtil } from "../../utils/MathUtil";
import type { AutoPlay } from "./autoPlay";
import { turnOf } from "./choiceOrder";
import {
	type Cue,
	type Cues,
	either,
	loop,
	meanwhile,
	now,
	partedAtStart,
	playCues,
	run,
	type Stage,
	say,
	start,
	takeOff,
	wait,
	wear,
} from "./cues";
import { parted } from "./lines";
import { lockItems } from "./lockedItems";
import { StageFrame } from "./StageFrame";

/** A wait so short needs no sign. */
const SHORT = 0.4;
/** What waits for the player stirs every so many seconds. */
const BECKONS = 2.5;
/** Seconds after which it is seen that it waits no longer. */
const GLANCE = 0.25;

/**
 * A level that is told in scenes: one that opens it, one for each thing that the player gives, and one that closes it,
 * or that loses it. What the scenes say and show stands in the level as data. Taps, drags and drops are wired where the level
 * is drawn, with the toolkit; they call the methods below.
 */
export abstract class ToolkitFrame extends StageFrame {
	/** How the level begins. What it first hides, shows or puts on is so from the first picture on, before the title stands. */
	protected intro: Cues = [say(1)];
	/** The player waits for the end of the opening. If not, his first move cuts its line short. */
	protected introWaits = true;
	/** What is shown when every answer has been found. Its last picture stands a moment before the result comes. */
	protected closing: Cues = [wait(1.8)];
	/** What every lost move leads to; its last picture stands, too. */
	protected loss: Cues = [];
	/**
	 * Whether the player may take a lost move back: null says no. What the loss has changed in the scene is put back by
	 * itself; these cues come after that.
	 */
	protected revive: Cues | null = null;
	/** How the level plays by itself, from its opening on; a frame with an opening of its own calls `playItself`. */
	protected autoPlay: AutoPlay | null = null;

	/** A flag for each task that the level counts by itself: 1 once it is done. */
	protected tasks: number[] = [];
	/** The item that has lost the level. */
	_otherNode: Node | null = null;
	/** Moves whose scenes are not over. */
	protected playing = 0;
	/** The moves whose scenes have begun. */
	private moves = 0;
	private isClosing = false;
	/** Takes off what was shown with the last reply. */
	private shown: Cues = [];
	/** The scenes for which the player waits just now. */
	private awaited = 0;
	private unlock = () => {};
	/** By how many places choices are turned, by their texts: they stay so when they are asked again. */
	private readonly arranged = new Map<string, number>();

	override init(levelConfig: LevelConfig): void {
		super.init(levelConfig);
		// Nobody sees it otherwise first: the opening begins only when the title stands.
		const [before, then] = partedAtStart(this.intro);
		this.intro = then;
		this.perform(before);
	}

	// ---- what the scene reports

	/** The level's one answer to everything that the player does. */
	locigCommon(_item: Node | null, _target: Node | null, _key: string, _data?: string): void {}

	/** A tap: the key is the text of the scene's wiring, or the name of what was tapped. */
	clickCall(event: TouchLike, key?: string): void {
		const tapped = touchedNode(event);
		this.locigCommon(null, tapped, key || (tapped?.name ?? ""), "");
	}

	/** A drop, as a chain reports it. */
	TriggerCall(item: Node, target: Node, key: string | null, data?: string): void {
		this.locigCommon(item, target, key ?? "", data);
	}

	/** A drop, as the item reports it. */
	DargCall(item: Node, target: Node, key: string | null, data?: string): void {
		this.locigCommon(item, target, key ?? "", data);
	}

	/** A swipe over a node. */
	TouchInputHandlerCall(swiped: Node, data?: string): void {
		this.locigCommon(null, swiped, swiped.name, data);
	}

	/** A random whole number between two others, in either order, or one of them. */
	getRandomNumber(one: number, other: number): number {
		return MathUtil.randomNum(Math.min(one, other), Math.max(one, other));
	}

	/** The first number in a text: 12 in "nv12". */
	extractNumberFromString(text: string): number | null {
		const digits = /\d+/.exec(text);
		return digits && Number(digits[0]);
	}

	/** Whether no task is left, in a level that counts them by itself. */
	isOver(): boolean {
		return !this.tasks.includes(0);
	}

	// ---- its scenes

	protected override opening(): void {
		if (!this.introWaits) this.hideMask();
		else if (this.intro.length) this.unlock = lockItems(this.node);
		const { first } = this.autoPlay ?? {};
		playCues(this.intro, this.untilNextMove(), () => {
			if (first) this.playItself();
			if (!this.introWaits) return;
			this.hideMask();
			if (!this.awaited) this.unlock();
		});
		if (!first) this.playItself();
	}

	/**
	 * Once the player is stuck, the thing that waits for him glints, and stirs now and then towards its target, until nothing
	 * waits. After a loss one still sees what would have helped.
	 */
	protected beckon(waiting: () => string, stirs = 0): void {
		if (this.isDecided && !this.isWon) return;
		const name = this.isDecided ? "" : waiting();
		const thing = name ? this.thing(name) : null;
		const { isStuck } = this.vainMoves;
		this.glints?.lieOn(isStuck ? thing : null);
		if (!thing) return;
		const stirsNow = isStuck && stirs <= 0;
		if (stirsNow) {
			const target = this.targetFor(name);
			beckon(thing, target ? middleOf(target) : undefined);
		}
		this.after(GLANCE, () => this.beckon(waiting, (stirsNow ? BECKONS : stirs) - GLANCE));
	}

	private get glints(): Glints | undefined {
		return this.node.descendants().flatMap((one) => one.get(Glints) ?? [])[0];
	}

	/** The figure, or thing, that takes an item at this moment. */
	protected targetFor(item: string): Node | null {
		const target = this.thing(item)?.get(Collision)?.target;
		return target ? seenOf(target) : null;
	}

	/** A scene, or the part of one, for which the player waits: nothing that he could do would fit into it. */
	protected untilOver(...scene: Cues): Cue {
		const close = run(() => {
			this.awaited++;
			this.showMask();
			this.after(SHORT, this.lock);
		});
		const open = run(() => {
			this.awaited--;
			if (this.awaited) return;
			this.hideMask();
			this.cancel(this.lock);
			this.unlock();
		});
		return now(() => [close, ...scene, open]);
	}

	/** Shows a longer wait. */
	private readonly lock = () => {
		this.unlock();
		if (this.awaited && !this.isDecided) this.unlock = lockItems(this.node);
	};

	/** Something that the player needn't wait for. After the last right move it is heard out all the same. */
	protected besides(...scene: Cues): Cue {
		return either(() => this.allRight(), scene, [meanwhile(...scene)]);
	}

	/** The question that waits for its answer, from 1, where the level asks any. */
	protected get turn(): number {
		return 0;
	}

	/**
	 * By how many places its choices are turned, of which this one is right, from 0. Those that come with every question
	 * keep their places.
	 */
	protected turned(choices: readonly string[], right: number): number {
		const known = this.arranged.get(`${choices}`);
		const turn = known ?? turnOf(choices.length, right, this.levelConfig.configId + this.turn);
		this.arranged.set(`${choices}`, turn);
		return turn;
	}

	/** The scene of the present question, by its number, or else the other one. */
	protected here(scenes: Readonly<Record<number, Cues>>, otherwise: Cues = []): Cue {
		return now(() => scenes[this.turn] ?? otherwise);
	}

	/** Lets a figure show what it talks about, until the next question: its skin "reply3" when the third one is answered. */
	protected showsReply(figure: string): Cue {
		return now(() => {
			const skin = `reply${this.turn}`;
			this.shown = [takeOff(figure, skin)];
			return [wear(figure, skin)];
		});
	}

	/** Takes off what a figure has shown with its reply. */
	protected putAway(): void {
		this.perform(this.shown);
		this.shown = [];
	}

	/** What a figure does by now while nothing else is asked of it. */
	protected idleOf(_figure: string): string {
		return "idle";
	}

	/** Lets figures show by "right" or "wrong" how they take an answer: those that have such an animation. */
	protected respond(figures: readonly string[], isRight: boolean): void {
		const motion = isRight ? "right" : "wrong";
		for (const name of figures) {
			if (!this.figure(name)?.data?.motions[motion]) continue;
			this.perform([isRight ? start(name, motion, this.idleOf(name)) : loop(name, motion)]);
		}
	}

	/** Lets figures idle again, each as it does by now. */
	protected rest(...figures: readonly string[]): Cue {
		return now(() => figures.map((name) => loop(name, this.idleOf(name))));
	}

	/**
	 * For the opening and for right moves, whose scenes go on while the player makes the next one: then they fall silent, as
	 * they do when a move has lost the level. Only the last move has the word.
	 */
	protected untilNextMove(): Stage {
		const { moves } = this;
		const unlessOver =
			(say: Stage["say"]): Stage["say"] =>
			(...lines) => {
				if (this.moves !== moves || (this.isDecided && !this.isWon)) parted(lines).after?.();
				else say(...lines);
			};
		return {
			...this.players,
			say: unlessOver((...lines) => this.say(...lines)),
			answer: unlessOver((...lines) => this.answerBy(...lines)),
		};
	}

	/** Plays the scene of a right move. The last one that ends while several play may win the level. */
	protected performMove(cues: Cues, done?: () => void): void {
		this.playing++;
		this.moves++;
		this.lastWords.moved();
		const isLast = this.allRight();
		if (isLast) this.settle();
		// What others still say and do would never end if they were silenced.
		const endsAlone = isLast && this.playing === 1;
		playCues(cues, endsAlone ? this.lastStage(this.untilNextMove()) : this.untilNextMove(), () => {
			this.playing--;
			done?.();
			this.checkWin();
		});
	}

	/** The level is won when every answer is found and the last scene has ended. */
	override checkWin(): void {
		if (!this.playing && this.allRight()) this.winCall();
	}

	/** The level is won: its closing scene, and the result. */
	winCall(): void {
		this.isClosing = true;
		this.end(true, ...this.closing);
	}

	/** In the closing scene hands are empty, unless a motion shows something there. */
	override playSpine(...[skeleton, ...what]: Parameters<StageFrame["playSpine"]>): void {
		super.playSpine(skeleton, ...what);
		if (this.isClosing) skeleton?.letGo();
	}

	/** An item, or another move, has lost the level: its scene, what every loss shows, and the result. */
	loseCall(cues: Cues = [], item: Node | null = null): void {
		if (this.isDecided) return;
		this._otherNode = item;
		this.putAway();
		const scene = [...cues, ...this.loss];
		if (this.revive) this.mistake(scene, () => this.takeBack());
		else this.end(false, ...scene);
	}

	protected override tooLate(scene: Cues): void {
		this.loseCall(scene);
	}

	/** The player takes the lost move back, and has the item again. */
	protected takeBack(): void {
		if (this._otherNode) this._otherNode.active = true;
		this.perform(this.revive ?? []);
		this.checkWin();
	}

	/** Makes the moves of `autoPlay`, one after the other, if the game is to play by itself. */
	protected playItself(): void {
		const { moves, every, first = every, inOrder, slips } = this.autoPlay ?? {};
		if (!moves || !every || !first || !GameApp.dataManager.isAiPlay) return;
		GameApp.eventManager.emit("isStartEvent");
		const left = [...moves];
		const within = ([least, most]: readonly [number, number]) => least + Math.random() * (most - least);
		const next = () => {
			if (this.isDecided || !left.length) return;
			const slip = slips && Math.random() < slips.chance ? slips.move : undefined;
			const move = slip ?? (inOrder ? left.shift() : this.getRandomElement(left));
			if (!move) return;
			let open = 2;
			const proceed = () => {
				if (--open === 0) next();
			};
			this.after(within(every), proceed);
			this.showMask();
			this.perform(move, () => {
				this.hideMask();
				proceed();
			});
		};
		this.after(within(first), next);
	}
}
