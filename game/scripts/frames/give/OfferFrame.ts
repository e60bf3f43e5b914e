import type { Node } from "../../../../engine";
import { Collision } from "../../toolkit/Collision";
import type { Drop } from "../../toolkit/LevelAnswers";
import { hasTrayAt, middleOf } from "../../toolkit/reach";
import { isBackdrop, isControl } from "../../toolkit/stir";
import { TouchInputHandler } from "../../toolkit/swipes";
import { seenOf, Triggers } from "../../toolkit/Triggers";
import { Click } from "../../toolkit/taps";
import { type TouchLike, touchedNode } from "../../toolkit/touchLike";
import { WornThing } from "../../toolkit/WornThing";
import {
	type Cue,
	type Cues,
	hide,
	meanwhile,
	now,
	relax,
	run,
	say,
	show,
	wait,
	wordless,
} from "../shared/cues";
import type { Refusal } from "../shared/Refuser";
import { pressedFor, type Refusals, refusalFor } from "../shared/refusals";
import { ToolkitFrame } from "../shared/ToolkitFrame";
import { answersIn, BY, type Following, type ItemTableEntry, keyOf, type Needs, remark } from "./itemTable";
import { ownerHas } from "./owner";
import { TableState } from "./TableState";

/** As many answers as there are. */
const ALL = -1;
/** So many scenes that come at once are told with their lines. */
const HEARD = 2;

/** Items are offered to targets. A table says which target takes what, and when; `ItemTableFrame`, what that leads to. */
export abstract class OfferFrame extends ToolkitFrame {
	/** The answers of the table, unless the panel counts others, or none: 0. */
	protected override total = ALL;
	/** The table: a row for each key of an item, and for the name of each thing that is tapped or swiped. */
	abstract readonly config: Readonly<Record<string, ItemTableEntry>>;
	/** Scenes that come once, when so many answers have been found, or these rows played. */
	protected follows: readonly Following[] = [];
	/** The level's lines for refused items; without one there are usual ones. */
	readonly refusals: Refusals = {};
	/**
	 * Which of these lines aren't true any more once a row has been played, and what is said then, if anything:
	 * `{ 27: "lamp", 28: ["lamp", 29] }`.
	 */
	protected readonly trueUntil: Readonly<Record<number, string | readonly [row: string, then: number]>> = {};
	/**
	 * What targets lack, by their names: rows, each with the line that asks for it. Once the player is stuck, a target that is
	 * pressed, or refuses an item, asks for the first row that hasn't been played.
	 */
	protected readonly lacks: Readonly<Record<string, readonly (readonly [row: string, line: number])[]>> = {};

	/** Targets say what they lack at once, where nothing else shows it: not only to a player who is stuck. */
	protected readonly asksAtOnce: boolean = false;

	/** What a player who is stuck hears when nothing but the answer of this row is missing: `{ lamp: 23 }`. */
	protected readonly asksFor: Readonly<Record<string, number>> = {};

	protected state!: TableState;
	private readonly followed = new Set<Following>();

	/** The rows that have been played, and whatever else has happened that others may need. */
	protected get given(): ReadonlySet<string> {
		return this.state.given;
	}

	/** Whether an answer has been found. */
	protected isFound(answerId: number): boolean {
		return this.state.found.has(answerId);
	}

	/** Whether a row hasn't been played, nor its answer found in another way. */
	private isMissing(row: string): boolean {
		const { answerId } = this.config[row] ?? {};
		return answerId ? !this.isFound(answerId) : !this.given.has(row);
	}

	/** A scene for `follows`: when these needs are met and the player is stuck, a line points to a row that is still missing. */
	protected remindsOf(needs: Needs, row: string, line: number): Following {
		return { needs, cues: [meanwhile(say(line))], helps: () => this.isMissing(row) };
	}

	/** How many answers have been found. */
	get count(): number {
		return this.state.found.size;
	}

	/** What somebody else has got can't be given any more. */
	canFollow(step: number): boolean {
		const left = Object.keys(this.config).filter(
			(row) => this.config[row].answerId === step && !this.given.has(row),
		);
		const isThere = (key: string) =>
			this.node.descendants().some((one) => one.active && one.get(Collision)?.brushType === key);
		return !left.length || left.map(keyOf).some((key) => !this.state.isSpent(key) || isThere(key));
	}

	/** Whether an item has left its owner: the player holds it, or has given it away. */
	protected isGone(key: string): boolean {
		return this.state.isGone(key);
	}

	protected override initData(): void {
		this.state = new TableState(this.config);
		if (this.total === ALL) this.total = answersIn(this.config);
		this.follows = [
			...this.follows,
			...Object.entries(this.asksFor).map(([row, line]) => this.remindsOf(this.total - 1, row, line)),
		];
		const keys = new Set(Object.keys(this.config).map(keyOf));
		for (const node of this.node.descendants())
			for (const trigger of node.getAll(Triggers))
				if (keys.has(trigger.brushType) || this.config[this.rowOf(trigger.brushType, node)])
					trigger.gate = () => this.takes(trigger.brushType, node);
		const owners = Object.values(this.config).flatMap(({ from, appears }) =>
			from && !appears ? [from] : [],
		);
		this.perform(owners.map((owner) => ownerHas(owner, true)));
	}

	// ---- which target takes what

	/** The row for an item and its target: the text of the scene's wiring, if it has one, goes before the key. */
	protected rowOf(key: string, target: Node | null, data = ""): string {
		return data || this.state.rowOf(key, nameOf(target));
	}

	/** What a row says at this moment. A level overrides it where that depends on the target, or on what has happened. */
	getAnswerId(row: string, _target: Node | null = null): ItemTableEntry | undefined {
		return this.config[row];
	}

	/** What must have happened before a target takes the item of a row. */
	protected needsOf(row: string): Needs | undefined {
		return this.config[row]?.needs;
	}

	/** Whether that has happened. */
	protected has(needs: Needs = 0): boolean {
		return this.state.has(needs);
	}

	/** Whether a target takes an item at this moment. */
	takes(key: string, target: Node | null, data = ""): boolean {
		const row = this.rowOf(key, target, data);
		const entry = this.getAnswerId(row, target);
		if (!entry || this.isDecided || this.state.isDone(row, entry)) return false;
		return this.has(this.needsOf(row)) && (entry.when?.() ?? true) && !this.isPardoned(key, target);
	}

	/** An item would lose, but nobody could know that yet: it is given back. */
	private isPardoned(key: string, target: Node | null): boolean {
		return this.isHasty && !!target && this.outcomeOf(key, target) === "lost";
	}

	/** Whether a row ruins the level, though that shows only at its end. */
	ruins(_row: string): boolean {
		return false;
	}

	/** Such a row has been played: the level can't be won any more. */
	get isSpoilt(): boolean {
		return [...this.given].some((row) => this.ruins(row));
	}

	/** What ruins the level counts as lost, too, if somebody warns of it. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		const row = this.rowOf(key, target);
		const entry = this.getAnswerId(row, target);
		return this.doesNoHarm(entry) && !(entry?.warns && this.ruins(row)) ? "safe" : "lost";
	}

	/** The target of an item that would lose says why not, before it is let go. */
	override heldOver(key: string, target: Node): void {
		const { warns } = this.getAnswerId(this.rowOf(key, target), target) ?? {};
		if (warns) this.warnOf(target, warns);
	}

	/** The line about what a target still lacks, by the target's name. */
	protected wishOf(target: string): number | undefined {
		return this.lacks[target]?.find(([row]) => !this.given.has(row) && this.isMissing(row))?.[1];
	}

	/** Says what a target still lacks, if there is anything. */
	protected saysWish(target: string): Cue {
		return now(() => {
			const wish = this.wishOf(target);
			return wish ? [say(wish)] : [];
		});
	}

	/** What a target still lacks, if it is time to say so. */
	private helpfulWishOf(target: string): number | undefined {
		return this.asksAtOnce || this.vainMoves.isStuck ? this.wishOf(target) : undefined;
	}

	/**
	 * Rows for taps on all targets of `lacks`, "asks granny": each says what it lacks, once it is time to say so, or this line
	 * when it lacks nothing.
	 */
	protected asking(content: number): Readonly<Record<string, ItemTableEntry>> {
		const row = (target: string) =>
			remark(() => this.wishOf(target) ?? content, {
				when: () => !!this.helpfulWishOf(target) || !this.wishOf(target),
			});
		return Object.fromEntries(Object.keys(this.lacks).map((target) => [`asks ${target}`, row(target)]));
	}

	/**
	 * A target beneath the item that takes it later, or has a line about it, answers before a refuser that never takes it and has
	 * none.
	 */
	protected override answering(key: string, refuser: Node, beneath: readonly Node[] = []): Node {
		const takesLater = (target: Node) => this.isTargetOf(key, target) && this.comesLater(key, target);
		const hasLine = (target: Node) => key + BY + nameOf(target) in this.refusals;
		if (hasLine(refuser) || takesLater(refuser)) return refuser;
		return beneath.find(takesLater) ?? beneath.find(hasLine) ?? refuser;
	}

	private doesNoHarm({ isLose, safeAfter, safeWhile }: ItemTableEntry = {}): boolean {
		return !isLose && this.has(safeAfter) && safeWhile?.() !== false;
	}

	protected override whyNot(key: string, target: Node | null): Refusal {
		const [row, name] = [this.rowOf(key, target), nameOf(target)];
		const item = this.node.descendants().find((one) => one.get(Collision)?.brushType === key);
		// A target that never takes such an item doesn't put the player off.
		const isTarget = !item || this.isTargetOf(key, target);
		const isEarly = isTarget && this.comesLater(key, target);
		const isDone = isTarget && !!this.config[row] && this.state.isDone(row, this.config[row]);
		const notYet = isEarly && this.notYetOf(row, this.config[row]);
		const warning = this.isPardoned(key, target) && this.config[row]?.warns;
		const line =
			warning || notYet || (key + BY + name in this.refusals ? undefined : this.helpfulWishOf(name));
		const had = this.wantsMore(target) ? "had" : "done";
		// What somebody says to everything may send it on to whoever loses by it.
		const loses = !!(this.config[row] ?? this.config[key])?.isLose;
		return {
			reason: !item ? "none" : isEarly ? "early" : isDone ? had : "wrong",
			lines: line
				? [line]
				: refusalFor(this.refusals, key, name, loses).flatMap((one) => this.byNow(one) ?? []),
			item,
		};
	}

	/** What is said by now instead of a line: itself, as long as it is true. */
	private byNow(line: number): number | undefined {
		const until = this.trueUntil[line] ?? "";
		const [row, then] = typeof until === "string" ? [until] : until;
		return this.given.has(row) ? then : line;
	}

	/** Whoever has nothing to say to a touch yet is answered for like anybody else who is pressed. */
	override refuse(key: string, target: Node | null): void {
		const row = this.rowOf(key, target);
		// What a target says to a touch is no answer to an item.
		const isItem = !!key && row !== key && row === nameOf(target);
		if (target && !isItem && this.config[row]?.inVain) this.pressedInVain(target);
		else super.refuse(key, target);
	}

	/** An empty hand is answered by the line for it, or that an item is wanted; if the player is stuck, by a wish. */
	override pressedInVain(seen: Node): void {
		if (!this.isInputOpen || isControl(seen) || isBackdrop(seen)) return;
		const target = this.targetOf(seen);
		const wantsMore = this.wantsMore(target);
		// What somebody says while he lacks something isn't true any more once he has it.
		const own = wantsMore || !this.hasHadAny(target) ? pressedFor(this.refusals, nameOf(target)) : undefined;
		const line = this.helpfulWishOf(nameOf(target)) ?? (own && this.byNow(own)) ?? this.askedAtLast;
		const wants = this.isTrayEmpty ? "searching" : "wanting";
		this.refuser.press(target, wantsMore ? wants : "idle", line);
	}

	/** Whatever lay in the tray has been given away: what is wanted lies in the scene. */
	private get isTrayEmpty(): boolean {
		const seen = this.node.descendants().filter(({ inPlay }) => inPlay);
		const isInTray = (one: Node) => !!one.get(Collision) && hasTrayAt(this.node, middleOf(one));
		return seen.some(({ name }) => name === "tray") && !seen.some(isInTray);
	}

	/** The target of which a node is only a part: one of its looks. */
	protected targetOf(seen: Node): Node {
		for (let up: Node | null = seen; up && up !== this.mapNode; up = up.parent)
			if (up.getAll(Triggers).some(({ brushType }) => brushType)) return up;
		return seen;
	}

	/** The line about the only row that is still missing, if the player is stuck. */
	private get askedAtLast(): number | undefined {
		if (!this.vainMoves.isStuck || this.count !== this.total - 1) return undefined;
		return Object.entries(this.asksFor).find(([row]) => this.isMissing(row))?.[1];
	}

	/** Whoever pulls somebody by what he has on his head means him, and not the thing. */
	protected override notTaken(drop: Drop): void {
		if (!this.isForOwner(drop.item, true)) super.notTaken(drop);
	}

	/** Who can't be given a thing that he has is meant himself by a touch on it, if that is what he waits for. */
	private isForOwner(item: Node, isPull = false): boolean {
		const worn = item.get(WornThing);
		const touch = worn?.ownersTouch;
		if (!worn || !touch) return false;
		const { touched, from, to } = touch;
		const key = touched.get(Click)?.onTouchEndCallback?.data || touched.name;
		const isWanted = !this.config[key]?.inVain && this.takes(key, touched);
		if (!isWanted || this.outcomeOf(key, touched) === "lost") return false;
		if (isPull && !touched.get(TouchInputHandler)?.isMeantBy(from, to)) return false;
		worn.passOn(touch);
		return true;
	}

	/** A press on an item that lies in the scene is answered: by a line of the level, or that it can be taken along. */
	override pressedLoose(item: Node): void {
		if (this.isForOwner(item)) return;
		// Whoever can also be tapped answers to that.
		if (!this.isInputOpen || item.get(Click) || hasTrayAt(this.node, middleOf(item), 0)) return;
		const name = nameOf(item);
		const line = this.waitsFor(name) ?? this.helpfulWishOf(name) ?? pressedFor(this.refusals, name);
		// Nobody is told to take along what loses.
		this.refuser.press(item, this.config[name]?.isLose ? "idle" : "loose", line);
	}

	/** The line about what has to come before a row. */
	private waitsFor(row: string): number | undefined {
		const entry = this.config[row];
		if (!entry) return undefined;
		if (!this.has(this.needsOf(row))) return this.notYetOf(row, entry);
		return this.has(entry.safeAfter) ? undefined : entry.warns;
	}

	/** Whether a figure takes items of a key at some time, itself or by a target that lies over it. */
	private isTargetOf(key: string, target: Node | null): boolean {
		const accepts = (one: Node) => one.getAll(Triggers).some(({ brushType }) => brushType === key);
		return this.placesOf(target).some(accepts);
	}

	/** All targets that lie over the same figure. */
	private placesOf(target: Node | null): Node[] {
		return target ? this.node.descendants().filter((one) => seenOf(one) === seenOf(target)) : [];
	}

	/** Whether a figure still takes something, now or later, that does no harm. */
	private wantsMore(target: Node | null): boolean {
		return this.rowsFor(target).some((row) => {
			const entry = this.config[row];
			if (!entry || entry.isLose || this.state.isDone(row, entry)) return false;
			return !entry.until || !this.has(entry.until);
		});
	}

	/** Whether a figure has had anything that it takes. */
	private hasHadAny(target: Node): boolean {
		return this.rowsFor(target).some((row) => this.given.has(row));
	}

	/** The rows of all that a figure takes. */
	private rowsFor(target: Node | null): string[] {
		return this.placesOf(target).flatMap((place) =>
			place.getAll(Triggers).flatMap(({ brushType }) => (brushType ? this.rowOf(brushType, place) : [])),
		);
	}

	/** Whether the time for an item is still to come. */
	private comesLater(key: string, target: Node | null): boolean {
		const row = this.rowOf(key, target);
		const entry = this.config[row];
		return !!entry && !this.state.isDone(row, entry) && !this.has(this.needsOf(row));
	}

	/** The line for an item that comes too early: where each need has one, that of the first need that isn't met. */
	protected notYetOf(row: string, { notYet = [] }: ItemTableEntry): number | undefined {
		const needs = this.needsOf(row);
		const lines = [notYet].flat();
		const missing = typeof needs === "object" ? needs.findIndex((one) => !this.given.has(one)) : 0;
		return lines[Math.min(missing, lines.length - 1)];
	}

	/** The rows whose scenes take a limit of time away. */
	protected override get urgent(): readonly string[] {
		const relaxes = ({ begins = [], before = [] }: ItemTableEntry) => [...begins, ...before].includes(relax);
		return Object.keys(this.config)
			.filter((row) => relaxes(this.config[row]) && !this.given.has(row))
			.map(keyOf);
	}

	/** Something has happened that rows may need. */
	protected happened(what: string): void {
		this.state.given.add(what);
		this.perform([this.reveal, ...this.due()]);
	}

	/** Another way to what a row does, and as good: whatever it takes is kept. */
	protected asWellAs(row: string, act: ItemTableEntry): ItemTableEntry {
		const counts = run(() => this.happened(row));
		return { ...act, stays: true, when: () => !this.given.has(row), after: [counts] };
	}

	/** Gives back the items of rows that have answered nothing yet: they lie where they were. */
	protected giveBack(...rows: readonly string[]): Cue {
		for (const row of rows) this.state.given.delete(row);
		return show(...rows.map((row) => this.pathOf(row)));
	}

	/** Where the item of a row is: in the tray, or in the scene. */
	protected pathOf(row: string): string {
		const name = keyOf(row);
		const inTray = `Touch/${name}`;
		return this.mapNode.find(inTray) ? inTray : name;
	}

	/** Shows the items whose time has come, and takes away those whose time is over. */
	protected readonly reveal = now(() => {
		// A lost move brings nothing new, and what it has used would be remembered where it was let go.
		if (this.isDecided && !this.isWon) return [];
		const rows = Object.entries(this.config).filter(
			([row, { appears }]) =>
				appears && !this.given.has(row) && !this.state.isSpent(keyOf(row)) && this.has(appears),
		);
		return rows.flatMap(([row, { from, until }]) => {
			const name = this.pathOf(row);
			if (until && this.has(until)) return [hide(name)];
			return [show(name), ...(from ? [ownerHas(from, true)] : [])];
		});
	});

	/** What points to the next answer: the newest of those whose time has come, one for each move in vain. */
	protected override help(): void {
		super.help();
		if (!this.isInputOpen) return;
		const reminders = this.follows.filter(
			({ helps, needs }) => helps && (helps === true || helps()) && this.has(needs),
		);
		const reminder = reminders.findLast((one) => !this.followed.has(one));
		if (!reminder) return;
		for (const one of reminders) if (one === reminder || one.helps === true) this.followed.add(one);
		this.helpWith(...reminder.cues);
	}

	/** Plays this if the player is stuck, once the last refusal has been read. */
	protected helpWith(...cues: Cues): void {
		const ifStuck = now(() => (this.vainMoves.isStuck && !this.isDecided ? cues : []));
		this.after(0, () => this.perform([wait(this.refuser.secondsToRead), ifStuck]));
	}

	/** The scenes that follow by now, each once. */
	protected due(): Cues {
		const scenes = this.follows.filter((one) => !one.helps && !this.followed.has(one) && this.has(one.needs));
		for (const one of scenes) this.followed.add(one);
		// Where many come at once, only the newest ones are told with their lines.
		const told = scenes.flatMap(({ cues }, i) => (i < scenes.length - HEARD ? [wordless(...cues)] : cues));
		const { secondsToRead } = this.refuser;
		// What has just been said, a refusal perhaps, isn't talked over.
		return told.length && secondsToRead ? [wait(secondsToRead), ...told] : told;
	}

	/** An item that stays until all its targets have had it is taken away then. */
	protected usedUp(key: string): Cues {
		const item = `Touch/${key}`;
		return this.state.isUsedUp(key) && this.mapNode.find(item) ? [hide(item)] : [];
	}

	/**
	 * An item that has an owner is taken (its wiring says "0") or let go: the owner shows that it is gone. The item's first child,
	 * shown meanwhile, is how it looks in the hand.
	 */
	holdCall(event: TouchLike, data: string): void {
		const isHeld = data === "0";
		const [inHand, atRest] = touchedNode(event)?.children ?? [];
		if (inHand) inHand.active = isHeld;
		if (atRest) atRest.active = !isHeld;
		const key = touchedNode(event)?.name ?? "";
		const owner = Object.entries(this.config).find(([row, { from }]) => from && keyOf(row) === key)?.[1].from;
		if (isHeld || this.state.inHand === key) this.state.inHand = isHeld ? key : "";
		if (owner) this.perform([ownerHas(owner, !isHeld)]);
	}
}

/** The name of a target, or of the figure over which it lies. */
export function nameOf(target: Node | null): string {
	return target?.name.replace(/^at /, "") ?? "";
}
