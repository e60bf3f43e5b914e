import { type Node, Skeleton, Sprite } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { isBefore, isSeenAt, middleOf } from "../../toolkit/reach";
import { ArrayUtil } from "../../utils/ArrayUtil";
import { dragged } from "../shared/autoPlay";
import {
	answer,
	aside,
	type Cue,
	type Cues,
	either,
	hear,
	hearOut,
	loop,
	meanwhile,
	now,
	once,
	run,
	show,
	start,
	wait,
	wear,
} from "../shared/cues";
import { EASED, LATER, UNEASY } from "../shared/LevelBase";
import { stepForward } from "../shared/stepForward";
import { actFor, type ItemTableEntry, keyOf, landingOf, type Waiting } from "./itemTable";
import { type LineUp, nextInLine } from "./lineUp";
import { nameOf, OfferFrame } from "./OfferFrame";
import { ownerHas } from "./owner";

/** Seconds between a sound and the line that belongs to it. */
const BREATH = 0.5;

/**
 * Items are given to targets, and each is answered with a scene; taps and swipes have rows like items. A table says how; what a
 * row doesn't say is the same for all of them.
 */
export abstract class ItemTableFrame extends OfferFrame {
	/**
	 * Figures that wait in line, the first one in front: it plays the rows that name no figure, whichever of them is the target.
	 */
	line: readonly string[] = [];
	/** The line is a crowd: the figure that is the target plays the row, and goes. */
	protected readonly isCrowd: boolean = false;
	/** Whoever stands in line takes what loses the level, and not only the first one. */
	protected readonly allMayLose: boolean = false;
	/** The figure that plays the present row. */
	protected player = "";
	/** How long the player waits when he has given something. */
	protected waits: Waiting = true;
	/** The sound of an item is heard at once, while its scene begins. */
	protected soundsFirst = false;
	/** Every right item is heard to be right. */
	protected readonly chimes: boolean = true;
	/** Figures go on doing what they do for an item, instead of idling again. */
	protected keeps = false;
	/** The figure that plays a row stands before the others meanwhile: not on steps or a slope, where it would float. */
	protected stepsForward = true;
	/** A figure that shows how many answers have been found: "idle", "idle1", "idle2" and so on. */
	protected progress = "";
	/** The node whose children show the given items, one after the other. */
	readonly slots: string = "";

	/** All who have been in line. */
	private queue: readonly string[] = [];
	private readonly resting = new Map<string, string>();
	private readonly acting = new Set<ItemTableEntry>();
	/** The rows whose scenes were playing when the level was lost. */
	private interrupted: readonly ItemTableEntry[] = [];
	/** The row that each figure has played last: earlier ones no longer tell it how to rest. */
	private readonly latest = new Map<string, ItemTableEntry>();
	/** The row that was played last. */
	private last?: ItemTableEntry;
	/** Where the item is shown that lost the level. */
	private lostSlot?: Node;
	/** Puts the figure that has lost it back among the others. */
	private stepBack = () => {};

	/** An empty area in the scene speaks for the figure that plays the present row, or else for the first one in line. */
	override speaksAs(role: string): string {
		const place = this.node.descendants().find(({ name, parent }) => name === role && parent !== this.duihua);
		if (!place || place.getBeneath(Skeleton) || place.getBeneath(Sprite)) return role;
		return [this.player, this.line[0]].find((name) => name && this.thing(name)?.active) ?? role;
	}

	protected override initData(): void {
		super.initData();
		this.queue = this.line;
	}

	// ---- a move

	/** Whoever waits in line, or has had his turn, helps the first one to what is right, and to nothing that loses. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const { isLose, spineName } = this.getAnswerId(this.rowOf(key, target, data), target) ?? {};
		const name = nameOf(target);
		const isSpared = isLose && !spineName && this.queue.includes(name) && name !== this.line[0];
		return (!isSpared || this.isCrowd || this.allMayLose) && super.takes(key, target, data);
	}

	/** The scene reports that a target has taken an item, or that something was tapped or swiped: then there is no item. */
	override locigCommon(item: Node | null, nearest: Node | null, key: string, data = ""): void {
		const target = this.seenUnder(item) ?? nearest;
		if (!this.takes(key, target, data)) {
			this.refuse(key, target);
			return;
		}
		const row = this.rowOf(key, target, data);
		const entry = this.played(row, this.getAnswerId(row, target) ?? {}, target);
		const { first, early, safeAfter, safeWhile, effID, isLose, spineName = "" } = entry;
		this.player = spineName;
		if (this.soundsFirst && effID) this.showSpeakNokuang(effID);
		const lose = (cues: Cues) => {
			this.lostSlot = this.picture(row);
			this.stepBack = this.forward(entry);
			this.loseCall([...this.gone(entry), ...this.landed(row), ...cues], item);
		};
		const isEarly = !this.has(safeAfter) || safeWhile?.() === false;
		if (first) {
			GameApp.audioManager.playEffect("yes");
			this.showMask();
			if (isEarly) this.beginMistake();
			else if (this.completes(row, entry)) this.settle();
			this.perform(first, () => {
				if (isEarly) lose(early ?? []);
				else {
					this.hideMask();
					this.take(row, entry);
				}
			});
		} else if (isLose || isEarly) {
			lose((isEarly && early) || [...this.sceneOf(entry), ...this.afterOf(entry)]);
		} else this.take(row, entry);
	}

	/** In a crowd the figure that is seen under an item is its target, though the middle of another one may be nearer. */
	private seenUnder(item: Node | null): Node | undefined {
		return this.isCrowd ? this.foremostUnder(item, this.line) : undefined;
	}

	/** Which of these figures is seen under an item, before the others. */
	protected foremostUnder(item: Node | null, names: readonly string[]): Node | undefined {
		if (!item) return undefined;
		const at = middleOf(item);
		const there = names
			.flatMap((name) => this.thing(name) ?? [])
			.filter((one) => one.active && isSeenAt(one, at));
		return there.sort((a, b) => (isBefore(a, b) ? -1 : 1))[0];
	}

	/** Whoever has played the row before doesn't speak for those in line who refuse something. */
	override refuse(key: string, target: Node | null): void {
		if (this.line.length && !this.acting.size)
			this.player = this.isCrowd && this.line.includes(nameOf(target)) ? nameOf(target) : "";
		super.refuse(key, target);
	}

	/** A row that names no figure is played by the first one in line, or by the target. */
	private played(row: string, entry: ItemTableEntry, target: Node | null): ItemTableEntry {
		const { line } = this;
		const isOneOfThem = this.isCrowd && line.includes(nameOf(target));
		const spineName = entry.spineName || (isOneOfThem ? nameOf(target) : (line[0] ?? nameOf(target)));
		const own = (name: string) => (this.figure(spineName)?.has(actFor(name, row)) ? actFor(name, row) : name);
		const ownOf = (motion: ItemTableEntry["rest"]) =>
			typeof motion === "object" ? ([own(motion[0]), own(motion[1])] as const) : motion && own(motion);
		return { ...entry, spineName, spineAnim: ownOf(entry.spineAnim), rest: ownOf(entry.rest) };
	}

	/** Whether nothing is missing any more when this row has been played. */
	private completes(row: string, { answerId: last }: ItemTableEntry): boolean {
		const others = Object.entries(this.config).filter(([other]) => other !== row);
		const isDone = ({ answerId, either }: ItemTableEntry) =>
			!answerId || this.isFound(answerId) || (answerId === last && either);
		return !!last && this.isLastAnswer(last) && others.every(([, entry]) => isDone(entry));
	}

	/** Lets the figure that plays a row stand before the others, and gives the way back. */
	private forward({ spineName }: ItemTableEntry): () => void {
		return stepForward(spineName && this.stepsForward ? this.thing(spineName) : null);
	}

	private gone({ from, stays }: ItemTableEntry): Cues {
		return from && !stays ? [ownerHas(from, false)] : [];
	}

	/** An item that stays somewhere is seen there from now on. */
	protected landed(row: string): Cues {
		const name = landingOf(row);
		return this.node.descendants().some((one) => one.name === name) ? [show(name)] : [];
	}

	/** A right move: its row counts, and its scene is played. */
	protected take(row: string, entry: ItemTableEntry): void {
		const { answerId } = entry;
		// Whoever uses a tool or a drawer again gets no further by it.
		const isUsedAgain = answerId === 0 && this.state.given.has(row);
		this.state.given.add(row);
		if (entry.inVain) this.vainMoves.add();
		else if (!isUsedAgain) this.vainMoves.clear();
		const isAnswer = !!answerId && this.state.isWhole(answerId);
		// The lines come with the last part of an answer.
		const isPart = !!answerId && !isAnswer;
		const told = isPart ? { ...entry, speakId: undefined, reply: undefined } : entry;
		const stepBack = this.forward(entry);
		if (answerId && this.chimes && !entry.first) GameApp.audioManager.playEffect("yes");
		if (isAnswer) this.countAnswer(row, answerId);
		if (told.spineName && (told.spineAnim || told.rest)) this.latest.set(told.spineName, told);
		this.acting.add(told);
		this.last = told;
		const scene = [
			...this.gone(entry),
			...this.usedUp(keyOf(row)),
			...this.landed(row),
			...this.sceneOf(told),
			...this.restOf(told),
			...this.afterOf(told),
			run(stepBack),
			...(isAnswer ? this.stepUp(row, entry) : []),
			// What follows from several moves comes after the last of them, whose lines are still heard.
			now(() => (this.last === told ? this.due() : [])),
			now(() => (isAnswer && !this.allRight() ? this.between() : [])),
		];
		this.performMove(this.waitedFor(scene, entry.waits ?? this.waits), () => this.isFinish(told));
	}

	private waitedFor(scene: Cues, waits: Waiting): Cues {
		if (typeof waits === "number") return [meanwhile(this.untilOver(wait(waits))), ...scene];
		return waits ? [this.untilOver(...scene)] : scene;
	}

	private countAnswer(row: string, answerId: number): void {
		this.picture(row);
		this.updateTipsArray(answerId);
	}

	/** An answer has been found: by a row of the table, or by something else that the level lets the player do. */
	override updateTipsArray(id: number): void {
		this.state.found.add(id);
		if (this.isHalfWay) this.calm();
		if (this.progress) this.perform([loop(this.progress, `idle${this.reached}`)]);
		super.updateTipsArray(id);
	}

	/** How far the figure of `progress` shows the level to be. */
	protected get reached(): number {
		return this.count;
	}

	private get isHalfWay(): boolean {
		return 2 * this.count >= this.total;
	}

	/** Half of the answers have been found: no figure looks uneasy any more. */
	protected calm(): void {
		this.feel(UNEASY, false);
		for (const node of this.node.descendants()) {
			const figure = node.get(Skeleton);
			if (figure?.animation === "idle" && figure.has(LATER)) figure.play(LATER, true);
		}
	}

	/** Shows an item that has been given in the next slot; one that is worn needs none. */
	protected picture(row: string): Node | undefined {
		const { skin, slots = this.slots } = this.config[row] ?? {};
		const places = slots && !skin ? this.thing(slots)?.children : [];
		const slot = places?.find(({ active }) => !active);
		if (!slot) return undefined;
		slot.active = true;
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `img/${row}`, (picture) => {
			const sprite = slot.get(Sprite);
			if (sprite?.valid && picture) sprite.picture = picture;
		});
		return slot;
	}

	// ---- its scene

	/** What an item leads to, up to the end of its line. */
	protected sceneOf(entry: ItemTableEntry): Cues {
		const { begins = [], before = [], speakId } = entry;
		return [...begins, ...this.actOf(entry), ...before, this.reveal, answer(...[speakId ?? []].flat())];
	}

	/** What the figure does with an item before it speaks. */
	protected actOf({ spineName = "", spineAnim, skin, effID }: ItemTableEntry): Cues {
		const sound = this.soundsFirst ? undefined : effID;
		const look = skin ? [wear(spineName, skin), aside("rustle")] : [];
		if (typeof spineAnim === "object") {
			const [first, then] = spineAnim;
			return [...(sound ? [hear(sound)] : []), ...look, once(spineName, first), loop(spineName, then)];
		}
		return [
			...(spineAnim ? [loop(spineName, spineAnim)] : []),
			...look,
			...(sound ? [hearOut(sound), wait(BREATH)] : []),
		];
	}

	/** How the figure comes to rest after a right item. */
	private restOf(entry: ItemTableEntry): Cues {
		const { spineName = "", spineAnim, rest } = entry;
		const isLatest = () => this.latest.get(spineName) === entry;
		if (rest) {
			const [first, then] = typeof rest === "string" ? [null, rest] : rest;
			this.resting.set(spineName, then);
			return [either(isLatest, [first ? start(spineName, first, then) : loop(spineName, then)])];
		}
		if (!spineAnim || this.keeps) return [];
		// Something else in the scene may have given it another thing to do.
		const motions: readonly string[] = [spineAnim].flat();
		const isAtIt = () => isLatest() && motions.includes(this.getSpineAnim(spineName));
		return [either(isAtIt, [this.rest(spineName)])];
	}

	/** Whether all answers have been found that a figure plays. */
	private hasAll(figure: string): boolean {
		const wants = Object.values(this.config).filter((row) => row.spineName === figure && row.answerId);
		return wants.length > 0 && wants.every(({ answerId = 0 }) => this.isFound(answerId));
	}

	/**
	 * What the figure's last row says that it does from then on, or what it does with or without an item of its own, or what suits
	 * how far the level is.
	 */
	protected override idleOf(figure: string): string {
		const rests = this.resting.get(figure);
		if (rests) return rests;
		for (const [row, { from, appears }] of Object.entries(this.config))
			if (from?.figure === figure && "full" in from && this.has(appears))
				return this.isGone(keyOf(row)) ? from.empty : from.full;
		const does = this.figure(figure);
		if (this.hasAll(figure) && does?.has(EASED)) return EASED;
		return this.isHalfWay && does?.has(LATER) ? LATER : super.idleOf(figure);
	}

	/** What follows at the end, also when the item has lost. */
	protected afterOf({ reply = [], after = [], waits = this.waits }: ItemTableEntry): Cues {
		const replies = answer(...[reply].flat());
		return [waits === "until the reply" ? this.besides(replies) : replies, ...after];
	}

	/** What is shown after each right answer but the last one. */
	protected between(): Cues {
		return [];
	}

	/** How the first one in line goes when it has played a right row: off to the left, as a rule. */
	protected leaves(_entry: ItemTableEntry): LineUp {
		return { to: { x: -640 }, goes: "goes", comes: "walks" };
	}

	/** Moves for `autoPlay`, by chance: each brings an item to the figure that plays its row, or to the first one in line. */
	protected giving(...keys: readonly string[]): Cues[] {
		return ArrayUtil.randomDaLuan(keys).map((key) => [this.bringing(key)]);
	}

	/** The same for the thing of one row, or for bringing it to something else. */
	protected bringing(row: string, onto?: string): Cue {
		return now(() => [dragged(this.pathOf(row), onto ?? (this.config[row].spineName || this.line[0]))]);
	}

	private stepUp(row: string, entry: ItemTableEntry): Cues {
		const { line } = this;
		if (!line.length || this.getAnswerId(row)?.spineName) return [];
		// Those before it stay where they are.
		const place = Math.max(0, line.indexOf(entry.spineName ?? ""));
		this.line = line.filter((_, i) => i !== place);
		return [nextInLine(line.slice(place), this.leaves(entry)), this.wordsGoAlong];
	}

	/** What was said by whoever stood first would be the next one's words: it doesn't stay behind. */
	private readonly wordsGoAlong = run(() => {
		const isFigures = ({ active, name }: Node) => active && !!this.figure(name);
		if (!this.duihua.children.some(isFigures)) this.lastWords.gone();
	});

	/** An item's scene has ended. */
	private isFinish(entry: ItemTableEntry): void {
		this.acting.delete(entry);
	}

	/** A panel without rows of answers leaves it to the table. */
	protected override allFound(): boolean {
		const answers = Object.values(this.config).map(({ answerId }) => answerId);
		return super.allFound() && answers.every((answerId) => !answerId || this.isFound(answerId));
	}

	override loseCall(cues?: Cues, item?: Node | null): void {
		if (!this.isDecided) this.interrupted = [...this.acting];
		super.loseCall(cues, item);
	}

	protected override takeBack(): void {
		if (this.lostSlot) this.lostSlot.active = false;
		this.lostSlot = undefined;
		this.stepBack();
		// The scenes of other rows have ended meanwhile, and could put nobody to rest.
		this.perform(this.interrupted.flatMap((entry) => this.restOf(entry)));
		// Nothing new has come while the loss was shown.
		this.perform([this.reveal]);
		super.takeBack();
	}
}
