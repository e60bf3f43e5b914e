import { audio, type Clip, type Node, report, Skeleton } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { CloseUp } from "../../toolkit/CloseUp";
import { FingerDrag } from "../../toolkit/drags";
import { EarlyMove } from "../../toolkit/EarlyMove";
import type { Drop, LevelAnswers } from "../../toolkit/LevelAnswers";
import { BACK, hasTrayAt, middleOf } from "../../toolkit/reach";
import { isBackdrop, isControl, stirBeneath } from "../../toolkit/stir";
import { TallOnly } from "../../toolkit/TallOnly";
import { TriggerManager } from "../../toolkit/TriggerManager";
import { MaskUtils } from "../../utils/MaskUtils";
import { showsScore, showsTray } from "./clearing";
import { type Cues, playCues, type Stage, wait } from "./cues";
import { Deadline } from "./Deadline";
import { LastScene } from "./LastScene";
import { LastWords } from "./LastWords";
import { LevelBase, STARTLED } from "./LevelBase";
import { type Lines, parted } from "./lines";
import { Memory } from "./Memory";
import { MotionSounds } from "./MotionSounds";
import { PointingHand } from "./PointingHand";
import { ANYBODY, type Refusal, Refuser } from "./Refuser";
import { Speaker } from "./Speaker";

/** How long the last picture of a level can be looked at before the result covers it. */
const STANDS = wait(1.2);

/** The ways in which a line without a bubble can sound. */
export type Voice = "effect" | "clip" | "words";

/**
 * A scene under "mask" > "map" whose characters talk in the bubbles of "duihua". A level says how many answers it
 * has (`total`), how it opens (`opening`), and ends in `checkWin`.
 */
export abstract class StageFrame extends LevelBase implements LevelAnswers {
	/** Whether a line's bubble takes the place of all others. */
	protected speech: "alone" | "sideBySide" = "alone";
	/**
	 * How a line without a bubble sounds: as an effect, as a clip, for which the player's effect switch counts nothing, or as
	 * words, which nobody says while another one speaks.
	 */
	protected voice: Voice = "effect";
	/** The number of answers that the panel counts; 0 shows no count. */
	protected total = 0;
	/** Whether a touch that comes while input is closed is seen, and starts the clock; then no touch of the level clicks. */
	protected readonly noticesEarly: boolean = false;
	/** Whether the scene comes near when the level is decided and its tray is gone, as far as all that stands in it allows. */
	protected comesNear = true;
	/** Whether it ends as a film, for which the panel goes with its title. */
	protected readonly endsAsFilm: boolean = false;

	/** The scene. */
	mapNode!: Node;
	/** Holds a bubble for each role. */
	duihua!: Node;
	/** The drawing order of the bubbles; it rises with each line. */
	zIndex = 20;
	/** The current step, from 0, and whether hints follow it. */
	stepIndex = 0;
	isStepAnswer = false;
	protected speaker!: Speaker;
	protected refuser!: Refuser;
	private earlyMove: EarlyMove | null = null;
	private lastScene: LastScene | null = null;
	private deadline: Deadline | null = null;
	private hand: PointingHand | null = null;
	/** What a move has changed that loses, as long as that isn't decided. */
	private losing: Memory | null = null;
	protected readonly lastWords = new LastWords(
		this,
		() => this.duihua.children.filter(({ name }) => name !== ANYBODY),
		() => this.isInputOpen,
		() => this.hideAllduihua(),
	);

	private readonly sounds = new MotionSounds(this);

	protected readonly players: Stage = {
		say: (...lines) => this.say(...lines),
		answer: (...lines) => this.answerBy(...lines),
		hear: (id, done) => {
			if (this.voice !== "clip" && (done || this.voice === "words"))
				this.speaker.inTurn([id, done], (line, ended) => this.showSpeakNokuang(line, ended));
			else this.showSpeakNokuang(id, done);
		},
		figure: (name) => this.figure(name),
		playSpine: (...what) => this.playSpine(...what),
		effect: (name) => {
			this.sounds.giveWay();
			GameApp.audioManager.playEffect(name);
		},
		aside: (name) => this.sounds.play(name, 0.2),
		thing: (path) => (typeof path === "string" ? this.thing(path) : path),
		after: (seconds, fn) => this.after(seconds, fn),
		quiet: () => this.hideAllduihua(),
		hurry: (seconds, late = []) => this.hurry(seconds, late),
	};

	override init(levelConfig: LevelConfig): void {
		super.init(levelConfig);
		this.mapNode = this.node.find("mask/map") ?? this.node;
		this.duihua = this.mapNode.child("duihua") ?? this.mapNode;
		this.speaker = new Speaker(this, { of: (role) => this.duihua.child(role), label: "zk" });
		this.refuser = new Refuser(this, this.speaker, this.duihua, this.lastWords);
		const manager = this.node.get(TriggerManager);
		if (manager) {
			manager.level = this;
			manager.noticesEarly = this.noticesEarly;
		}
		this.earlyMove = this.node.add(EarlyMove);
		this.earlyMove.input = () => (this.isOutOfPlay ? "over" : this.isInputOpen ? "open" : "closed");
		this.initData();
		this.showUI();
	}

	/** The level's lines, by their ids. */
	get speakMap(): Speaker["lines"] {
		return this.speaker.lines;
	}

	/** Looks up and prepares what the level needs before its panel comes. */
	protected initData(): void {}

	outcomeOf(_key: string, _target: Node): ReturnType<LevelAnswers["outcomeOf"]> {
		return "unknown";
	}

	heldOver(_key: string, _target: Node): void {}

	/** The player couldn't see yet what the present move leads to: it neither loses nor counts as a miss. */
	protected get isHasty(): boolean {
		return !!this.earlyMove?.isHasty;
	}

	/** While an item that would lose is held over its target, this line says why not. */
	protected warnOf(target: Node, line: number): void {
		this.refuser.warn(target, line);
	}

	/** No warning speaks against a right place. */
	heldSafely(): void {
		this.refuser.endWarning();
	}

	/** Shows the refusal, or speaks of what the item has fallen on. */
	protected override notTaken({ item, key, beneath, refuser, carried }: Drop): void {
		if (refuser) {
			this.refuse(key, this.answering(key, refuser, beneath));
			return;
		}
		const isPutBack = carried < BACK || hasTrayAt(this.node, middleOf(item), BACK);
		const thing = isPutBack ? null : stirBeneath(this.mapNode, middleOf(item), item);
		if (thing && !isControl(thing) && !isBackdrop(thing)) this.droppedOn(thing, item);
	}

	/** Which target answers for a refused item: the refuser, or another one beneath the item. */
	protected answering(_key: string, refuser: Node, _beneath: readonly Node[] = []): Node {
		return refuser;
	}

	/** A target refuses an item, or a touch where the key is empty. `Refuser` shows it. */
	refuse(key: string, target: Node | null): void {
		this.refuser.refuse(target, this.whyNot(key, target));
	}

	/** Why a target refuses an item, and what the level says then. */
	protected whyNot(key: string, _target: Node | null): Refusal {
		return { reason: key ? "wrong" : "none" };
	}

	/** An item has been dropped on something that only shows the scene. */
	protected droppedOn(thing: Node, item: Node): void {
		this.refuser.comment(thing, item);
	}

	/** A finger has pressed what waits for none. */
	pressedInVain(thing: Node): void {
		// What hangs above everything looks as if it could be taken down.
		if (thing.get(TallOnly)) this.refuser.press(thing, "idle");
		else this.vainMoves.add();
	}

	/** A finger has only pressed an item. */
	pressedLoose(_item: Node): void {
		this.vainMoves.add();
	}

	/** Adds the panel; when its title stands and the lines are there, the level opens: what is done before would be lost. */
	showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.total, 1, () => {
			this.speaker.load(() => {
				this.opening();
			});
		});
	}

	/** The beginning of the level: as a rule line 1. */
	protected opening(): void {
		this.say(1);
	}

	/**
	 * Says lines in turn, and then does what follows: surely, and once. Something else that is said meanwhile ends them. The
	 * last bubble stands until the next line or move.
	 */
	protected override say(...lines: Lines): void {
		this.sayAll(lines, false);
	}

	/** The same for lines that only answer a move: they go when they have been read. */
	protected answerBy(...lines: Lines): void {
		this.sayAll(lines, true);
	}

	private sayAll(lines: Lines, isAnswer: boolean): void {
		const { ids, after } = parted(lines);
		let left = ids.length;
		const { moves } = this.lastWords;
		const end = () => {
			if (ids.length && !left && moves === this.lastWords.moves) {
				const last = this.speakMap.get(`${ids.at(-1)}`);
				this.lastWords.stand(last?.duihua ?? "", isAnswer);
			}
			// Something without a bubble has cut the line, or the player has gone on.
			else if (ids.length) this.hideAllduihua();
			after?.();
		};
		this.speaker.inTurn([...ids, end], (id, ended) =>
			this.showSpeak(id, () => {
				left--;
				if (left) this.hideAllduihua();
				ended();
			}),
		);
	}

	/** Plays a scene, and then does what follows. */
	protected perform(cues: Cues, done: () => void = () => {}): void {
		playCues(cues, this.losing?.stage ?? this.players, done);
	}

	/** This move loses, but not at once: whatever it plays until then is taken back with it, too. */
	protected beginMistake(): Memory {
		// Whoever is speaking stands still when he is put back.
		this.speaker.hush();
		this.refuser.hush();
		const memory = new Memory(this.players);
		this.losing = memory;
		for (const role of Object.keys(this.speakers)) {
			const speaker = this.whoSpeaksAs(role);
			if (speaker) memory.stage.thing(speaker.node);
		}
		return memory;
	}

	/**
	 * Says one line in the speaker's bubble, or as a subtitle. The bubble stays until something hides it; `done` never
	 * comes when another line cuts this one: see `say`.
	 */
	showSpeak(id: number, done?: () => void): void {
		this.showSpeak2(id, "", done);
	}

	/** Says a line in another bubble of its role: "nv" with 2 is "nv2". */
	showSpeak2(id: number, bubble: number | string, done?: () => void): void {
		this.speaker.cut();
		this.lastWords.gone();
		if (this.speech === "alone") {
			this.zIndex++;
			this.duihua.zIndex = this.zIndex;
			this.hideAllduihua();
		}
		this.speaker.say(id, done, `${bubble}`);
	}

	/**
	 * Lets a line be heard without showing it: a noise beside whatever is said. What something waits for takes its turn among the
	 * lines. A clip can loop until the level ends.
	 */
	showSpeakNokuang(id: number, done?: (() => void) | boolean): void {
		this.sounds.giveWay();
		const call = typeof done === "function" ? done : undefined;
		const sound = this.speakMap.get(`${id}`)?.sound ?? "";
		if (this.voice === "clip") this.playClip(sound, done === true, call);
		else if (call || this.voice === "words") this.speaker.voiceOf(id, call);
		else GameApp.audioManager.playEffect(sound);
	}

	/** Plays a clip whatever the effect switch says; it ends with the level. */
	protected playClip(name: string, loop = false, done?: () => void): void {
		GameApp.assetsManager.loadSound(name, (clip: Clip | null | undefined) => {
			if (!this.valid) return;
			if (!clip) {
				done?.();
				return;
			}
			const id = audio.play(clip, { loop, owner: this });
			if (done) audio.onEnd(id, done);
		});
	}

	/** Hides every bubble and the subtitle. */
	hideAllduihua(): void {
		for (const bubble of this.duihua.children) bubble.active = false;
		this.layerScript?.hideZiMuLabel();
	}

	/** Reports a found answer; the clock stops with the last one. */
	updateTipsArray(id: number): void {
		this.vainMoves.clear();
		GameApp.eventManager.emit("updateTipsArray", id);
		this.isStopTime();
	}

	/** Stops the clock if every answer has been found, whatever else is still to be done. */
	isStopTime(): void {
		if (this.allFound()) GameApp.eventManager.emit("stopTime");
	}

	/** Whether every answer has been found. */
	protected allFound(): boolean {
		return this.layerScript?.checkAllAnswerRight() ?? false;
	}

	/** Whether nothing is missing for a win: as a rule, when every answer has been found. */
	protected allRight(): boolean {
		return this.allFound();
	}

	/** Whether this answer is the last one. */
	protected isLastAnswer(id: number): boolean {
		return this.layerScript?.lacksOnly(id) ?? false;
	}

	/** Ends the level once every answer is found. */
	checkWin(): void {}

	/** Plays an animation on a figure; `done` is called when it has ended for the first time. */
	playSpine(skeleton: Skeleton | null | undefined, name: string, loop = false, done?: () => void): void {
		if (!skeleton) return;
		const goesOn = loop && skeleton.loop && skeleton.animation === name;
		if (!skeleton.play(name, loop)) {
			report(`"${skeleton.node.name}" of ${this.node.name} has no animation "${name}"`);
			done?.();
			return;
		}
		if (!goesOn) this.sounds.begin(skeleton, name);
		let called = false;
		skeleton.onComplete = () => {
			if (!called) done?.();
			called = true;
		};
	}

	/** A figure by its name, anywhere in the level, or by its path on the map. */
	protected figure(path: string): Skeleton | null {
		return this.findSkeletonComponentByName(path) ?? this.getSpinComponent(this.thing(path));
	}

	/** The first figure of that name, anywhere in the level. */
	findSkeletonComponentByName(name: string): Skeleton | null {
		return this.getAllSkeletonComponents(this.node).find(({ node }) => node.name === name) ?? null;
	}

	/** All figures of a part of the scene. */
	getAllSkeletonComponents(part: Node): Skeleton[] {
		return part.descendants().flatMap((one) => one.get(Skeleton) ?? []);
	}

	/** The animation that a figure has begun last; none without such a figure. */
	getSpineAnim(name: string): string {
		return this.figure(name)?.animation ?? "";
	}

	/** What moves a figure. */
	getSpinComponent(node: Node | null | undefined): Skeleton | null {
		return node?.get(Skeleton) ?? null;
	}

	/** A node of the level, by its path from the map, or by a path that begins anywhere. */
	protected thing(path: string): Node | null {
		const [first, ...rest] = path.split("/");
		const start = () => this.node.descendants().find(({ name }) => name === first);
		const node = this.mapNode.find(path) ?? (rest.length ? start()?.find(rest.join("/")) : start()) ?? null;
		if (!node) report(`${this.node.name} has no node "${path}"`);
		return node;
	}

	/** Shows or hides nodes of the scene, by names or paths. */
	show(paths: string | readonly string[], shown = true): void {
		for (const path of typeof paths === "string" ? [paths] : paths) {
			const node = this.thing(path);
			if (node) node.active = shown;
		}
	}

	/** Puts one thing of the scene in the place of another. */
	protected swap(gone: string, shown: string): void {
		this.show(gone, false);
		this.show(shown);
	}

	/** Whether the player can act. */
	get isInputOpen(): boolean {
		return !this.isDecided && !MaskUtils.getInstance().isShown;
	}

	/** Closes the input. */
	showMask(): void {
		this.lastWords.gone();
		MaskUtils.getInstance().ShowMask();
	}

	/** Opens the input again; not once the level is decided. */
	hideMask(): void {
		MaskUtils.getInstance().HideMask();
		this.lastWords.makeRoom();
	}

	/** Takes an element out of a list by chance. */
	getRandomElement<T>(list: T[]): T | undefined {
		return list.splice(Math.floor(Math.random() * list.length), 1)[0];
	}

	// ---- endings

	/** When trays and panels have gone, the scene comes near: there is room now. */
	protected override decide(won = false): boolean {
		const begins = !this.isDecided;
		const decided = super.decide(won);
		const { mapNode, node } = this;
		if (begins && this.comesNear && mapNode !== node) {
			const view = mapNode.get(CloseUp) ?? mapNode.add(CloseUp);
			view.begin(
				() => {
					const panel = this.layerScript?.node ?? null;
					return !showsTray(node, panel) && !(won && showsScore(node, panel));
				},
				() => this.isDecided,
				!this.fillsScreen,
				!this.endsAsFilm,
			);
		}
		return decided;
	}

	/** Ends the level by a move, for good: nothing counts any more, the scene is played, and the result comes. */
	protected end(won: boolean, ...scene: Cues): void {
		if (!this.decide(won)) return;
		if (!won) this.feel(STARTLED);
		this.playLast(scene, this.players, () => this.showResult(won, 0));
	}

	private playLast(scene: Cues, stage: Stage, done: () => void): void {
		playCues([...scene, STANDS], this.lastStage(stage), done);
	}

	/** The stage for one of the last scenes, which a press brings to its end: that of the last move, and what comes after it. */
	protected lastStage(stage: Stage): Stage {
		this.seenEnough.begin();
		this.lastScene = new LastScene(stage);
		return this.lastScene.stage;
	}

	protected override cutShort(): void {
		this.speaker.hush();
		this.hideAllduihua();
		this.sounds.giveWay();
		super.cutShort();
		const isHurried = this.lastScene?.hurry();
		// After a won move the next scene may have begun there and then; after a lost one others wait for their lines to end.
		if (!isHurried || !this.isWon) this.speaker.cut();
	}

	/**
	 * A move that loses, and that the player may take back: what the scene has changed is put back by itself, and then
	 * the level goes on with `goesOn`.
	 */
	protected mistake(scene: Cues, goesOn: () => void = () => this.checkWin()): void {
		// What the finger still holds when time runs out would be remembered above everything else.
		if (!this.isDecided) for (const one of this.node.descendants()) one.get(FingerDrag)?.putDown();
		if (!this.decide()) return;
		this.feel(STARTLED);
		const memory = this.losing ?? this.beginMistake();
		this.losing = null;
		const { speakers } = this;
		const takeBack = () => {
			memory.restore();
			this.speakers = speakers;
			this.feel(STARTLED, false);
			this.hideAllduihua();
			goesOn();
		};
		this.playLast(scene, memory.stage, () => this.showResult(false, 0, takeBack));
	}

	/**
	 * Gives the player so many seconds; then the level is lost with this scene. Null takes the limit away. If he is stuck, a hand
	 * shows what is wanted.
	 */
	protected hurry(seconds: number | null, late: Cues = []): void {
		this.deadline?.stop();
		this.hand?.stop();
		this.hand = null;
		this.deadline = null;
		if (seconds === null) return;
		this.deadline = new Deadline(this, seconds, () => this.tooLate(late));
		if (this.vainMoves.isStuck) this.showWhatIsWanted();
	}

	protected override help(): void {
		if (this.deadline && !this.isDecided) this.showWhatIsWanted();
	}

	private showWhatIsWanted(): void {
		if (this.hand) return;
		const [key] = this.urgent;
		const thing = key ? (this.mapNode.find(`Touch/${key}`) ?? this.thing(key)) : null;
		if (thing && key) this.hand = new PointingHand(this, this.mapNode, thing, key);
	}

	/** What the player can do that takes a limit of time away, by the names of the things. */
	protected get urgent(): readonly string[] {
		return [];
	}

	/** A limit of time has run out. */
	protected tooLate(scene: Cues): void {
		this.mistake(scene);
	}

	/** The level is won: input closes, the last lines are said, and so many seconds later the result comes. */
	protected win(seconds: number, ...lastLines: readonly number[]): void {
		this.endLevel(true, seconds, ...lastLines);
	}

	/**
	 * The level is lost: input closes, the last lines are said, and so many seconds later the result comes. With a
	 * function at the end the player may take the last move back: it puts the scene in order again.
	 */
	protected lose(seconds: number, ...lastLines: Lines): void {
		const { ids, after: takeBack } = parted(lastLines);
		const revive = () => {
			takeBack?.();
			this.checkWin();
		};
		this.endLevel(false, seconds, ...ids, takeBack && revive);
	}

	override onDisable(): void {
		this.cancelAll();
	}
}
