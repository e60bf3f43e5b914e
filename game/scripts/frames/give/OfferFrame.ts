import type { Node } from "../../../../engine";
import { Collision } from "../../toolkit/Collision";
import { hasTrayAt, middleOf } from "../../toolkit/reach";
import { isControl, isGround } from "../../toolkit/stir";
import { TallOnly } from "../../toolkit/TallOnly";
import { TriggerManager } from "../../toolkit/TriggerManager";
import { seenOf, Triggers } from "../../toolkit/Triggers";
import { type TouchLike, touchedNode } from "../../toolkit/touchLike";
import {
	answer,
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
import { pressedFor, type Refusals, refusalFor } from "../shared/refusals";
import { ToolkitFrame } from "../shared/ToolkitFrame";
import { answersIn, BY, type Following, type ItemTableEntry, type Needs, thingOf } from "./itemTable";
import { ownerHas } from "./owner";
import { TableState } from "./TableState";

/** As many answers as there are. */
const ALL = -1;
/** So many scenes that come at once are told with their lines. */
const HEARD = 2;

/** Things are offered to people and places. A table says who takes what, and when; `ItemTableFrame`, what it leads to. */
export abstract class OfferFrame extends ToolkitFrame {
	/** The answers of the table, unless the panel counts others, or none: 0. */
	protected total = ALL;
	/** What can be given, by the items' keys; what can be tapped or swiped, by its name. */
	abstract readonly config: Readonly<Record<string, ItemTableEntry>>;
	/** Scenes that come once, when so many answers or the things of these names have been given. */
	protected follows: readonly Following[] = [];
	/** What is said when somebody is offered something that he has no use for; without a line he says what he likes. */
	readonly refusals: Refusals = {};
	/**
	 * What people lack, each thing with the line that says so. Once the player is stuck, whoever is pressed or offered something
	 * else names the first one that he hasn't got yet.
	 */
	protected readonly lacks: Readonly<Record<string, readonly (readonly [thing: string, line: number])[]>> =
		{};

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

	/** Whether nobody has done yet what a row is about. */
	private isMissing(row: string): boolean {
		const { answerId } = this.config[row] ?? {};
		return answerId ? !this.isFound(answerId) : !this.given.has(row);
	}

	/**
	 * A scene for `follows`: when so much has been given and the player is stuck, a line points to the thing of a row, unless
	 * somebody has it by then.
	 */
	protected remindsOf(needs: Needs, row: string, line: number): Following {
		return { needs, cues: [meanwhile(say(line))], helps: () => this.isMissing(row) };
	}

	/** How many answers have been found. */
	get count(): number {
		return this.state.found.size;
	}

	/** Whether somebody is without a thing of his by now: the player holds it, or has given it away. */
	protected isGone(key: string): boolean {
		return this.state.isGone(key);
	}

	protected initData(): void {
		this.state = new TableState(this.config);
		const manager = this.node.get(TriggerManager);
		if (manager) {
			manager.outcomeOf = (key, target) => (this.isHarmless(key, target) ? "safe" : "lost");
			manager.heldOut = (key, target) => this.fears(key, target);
		}
		if (this.total === ALL) this.total = answersIn(this.config);
		this.follows = [
			...this.follows,
			...Object.entries(this.asksFor).map(([row, line]) => this.remindsOf(this.total - 1, row, line)),
		];
		const keys = new Set(Object.keys(this.config).map(thingOf));
		for (const node of this.node.descendants())
			for (const trigger of node.getAll(Triggers))
				if (keys.has(trigger.brushType) || this.config[this.rowOf(trigger.brushType, node)])
					trigger.gate = () => this.takes(trigger.brushType, node);
		const owners = Object.values(this.config).flatMap(({ from, appears }) =>
			from && !appears ? [from] : [],
		);
		this.perform(owners.map((owner) => ownerHas(owner, true)));
	}

	// ---- who takes what

	/** The row of something that has been given: the text of the scene's wiring, if it has one, goes before the key. */
	protected rowOf(key: string, taker: Node | null, data = ""): string {
		return data || this.state.rowOf(key, nameOf(taker));
	}

	/**
	 * What a row says at this moment. A level overrides it where that depends on who takes the item, on whose turn it is,
	 * or on what has happened.
	 */
	getAnswerId(row: string, _taker: Node | null = null): ItemTableEntry | undefined {
		return this.config[row];
	}

	/** What must have happened before anybody takes the item of a row. */
	protected needsOf(row: string): Needs | undefined {
		return this.config[row]?.needs;
	}

	/** Whether that has happened. */
	protected has(needs: Needs = 0): boolean {
		return this.state.has(needs);
	}

	/** Whether somebody takes a thing at this moment. */
	takes(key: string, taker: Node | null, data = ""): boolean {
		const row = this.rowOf(key, taker, data);
		const entry = this.getAnswerId(row, taker);
		if (!entry || this.isDecided || this.state.isDone(row, entry)) return false;
		return this.has(this.needsOf(row)) && (entry.when?.() ?? true);
	}

	/** Something that would lose the level is held out to somebody: he says why not, before it is let go. */
	private fears(key: string, taker: Node): void {
		const { warns } = this.getAnswerId(this.rowOf(key, taker), taker) ?? {};
		if (warns && this.takes(key, taker) && !this.isHarmless(key, taker))
			this.refuser.object(taker, "none", [warns]);
	}

	/** The line about what somebody still lacks. */
	protected wishOf(somebody: string): number | undefined {
		return this.lacks[somebody]?.find(([thing]) => !this.given.has(thing))?.[1];
	}

	/** Somebody says what he still lacks, if there is anything. */
	protected saysWish(somebody: string): Cue {
		return now(() => {
			const wish = this.wishOf(somebody);
			return wish ? [say(wish)] : [];
		});
	}

	/** The same for a player who is stuck; others find out by themselves. */
	private helpfulWishOf(somebody: string): number | undefined {
		return this.vainMoves.isStuck ? this.wishOf(somebody) : undefined;
	}

	/**
	 * Rows for people with wishes, "asks granny": whoever is tapped by a player who is stuck names his, or says this line if he
	 * lacks nothing.
	 */
	protected asking(content: number): Readonly<Record<string, ItemTableEntry>> {
		const says = (one: string) => now(() => [meanwhile(answer(this.wishOf(one) ?? content))]);
		const row = (one: string) => ({
			answerId: 0,
			stays: true,
			inVain: true,
			waits: false,
			when: () => this.vainMoves.isStuck || !this.wishOf(one),
			before: [says(one)],
		});
		return Object.fromEntries(Object.keys(this.lacks).map((one) => [`asks ${one}`, row(one)]));
	}

	/**
	 * A place that will take the thing says "not yet", also with somebody in it who never wants such a thing; unless he has a
	 * line about just that.
	 */
	protected answering(key: string, meant: Node, beneath: readonly Node[] = []): Node {
		const takesLater = (one: Node) => this.isTaker(key, one) && this.comesLater(key, one);
		if (key + BY + nameOf(meant) in this.refusals || takesLater(meant)) return meant;
		return beneath.find(takesLater) ?? meant;
	}

	/** Whether a thing doesn't lose the level, if somebody gets it now. */
	private isHarmless(key: string, taker: Node): boolean {
		return this.doesNoHarm(this.getAnswerId(this.rowOf(key, taker), taker));
	}

	private doesNoHarm({ isLose, safeAfter, safeWhile }: ItemTableEntry = {}): boolean {
		return !isLose && this.has(safeAfter) && safeWhile?.() !== false;
	}

	/** Nobody takes it, or not yet: whoever was meant says so. */
	protected refuse(key: string, target: Node | null): void {
		const row = this.rowOf(key, target);
		const thing = this.node.descendants().find((one) => one.get(Collision)?.brushType === key);
		// Who never takes a thing doesn't put the player off.
		const isTaker = !thing || this.isTaker(key, target);
		const isEarly = isTaker && this.comesLater(key, target);
		const isDone = isTaker && !!this.config[row] && this.state.isDone(row, this.config[row]);
		const notYet = isEarly && this.notYetOf(row, this.config[row]);
		const isAboutBoth = key + BY + nameOf(target) in this.refusals;
		const line = notYet || (isAboutBoth ? undefined : this.helpfulWishOf(nameOf(target)));
		const lines = line ? [line] : refusalFor(this.refusals, key, nameOf(target));
		const had = this.wantsMore(target) ? "had" : "done";
		const offer = isEarly ? "early" : isDone ? had : "wrong";
		this.refuser.refuse(target, thing ? offer : "none", lines, thing);
	}

	/** Whoever is pressed with an empty hand names his wish, and what somebody takes a thing for says that a hand isn't enough. */
	protected pressedInVain(seen: Node): void {
		if (!this.isInputOpen || isControl(seen) || isGround(seen) || seen.get(TallOnly)) return;
		const there = this.partOf(seen);
		const own = pressedFor(this.refusals, nameOf(there));
		const wish = this.helpfulWishOf(nameOf(there)) ?? own ?? this.askedAtLast;
		this.refuser.press(there, this.wantsMore(there) ? "wanting" : "idle", wish);
	}

	/** What takes things, if that is only a part of it: one of its looks. */
	private partOf(seen: Node): Node {
		for (let up: Node | null = seen; up && up !== this.mapNode; up = up.parent)
			if (up.getAll(Triggers).some(({ brushType }) => brushType)) return up;
		return seen;
	}

	/** The line about the only thing that is still missing: whoever looks for it in vain hears it again. */
	private get askedAtLast(): number | undefined {
		if (!this.vainMoves.isStuck || this.count !== this.total - 1) return undefined;
		return Object.entries(this.asksFor).find(([row]) => this.isMissing(row))?.[1];
	}

	/** Whoever presses a thing that lies in the scene hears that it can be taken along. */
	protected pressedLoose(thing: Node): void {
		if (this.isInputOpen && !hasTrayAt(this.node, middleOf(thing), 0))
			this.refuser.press(thing, "loose", this.waitsFor(nameOf(thing)) ?? this.helpfulWishOf(nameOf(thing)));
	}

	/** The line about what has to come before a thing, or somebody, is carried to the place for it. */
	private waitsFor(row: string): number | undefined {
		const entry = this.config[row];
		if (!entry) return undefined;
		if (!this.has(this.needsOf(row))) return this.notYetOf(row, entry);
		return this.has(entry.safeAfter) ? undefined : entry.warns;
	}

	/** Whether somebody takes a thing at some time. The place to drop it may lie over him. */
	private isTaker(key: string, target: Node | null): boolean {
		return !!target && this.takersOf(key).some((one) => seenOf(one) === seenOf(target));
	}

	private placesOf(taker: Node | null): Node[] {
		return taker ? this.node.descendants().filter((one) => seenOf(one) === seenOf(taker)) : [];
	}

	/** Whether somebody still takes something, now or later, that does no harm. */
	private wantsMore(taker: Node | null): boolean {
		return this.placesOf(taker).some((place) =>
			place.getAll(Triggers).some(({ brushType }) => {
				const row = this.rowOf(brushType, place);
				const entry = this.config[row];
				if (!brushType || !entry || entry.isLose || this.state.isDone(row, entry)) return false;
				return !entry.until || !this.has(entry.until);
			}),
		);
	}

	/** Whether the time for a thing is still to come. */
	private comesLater(key: string, taker: Node | null): boolean {
		const row = this.rowOf(key, taker);
		const entry = this.config[row];
		return !!entry && !this.state.isDone(row, entry) && !this.has(this.needsOf(row));
	}

	/** What is said of something that comes too early: where each need has a line, that of the first one that is missing. */
	protected notYetOf(row: string, { notYet = [] }: ItemTableEntry): number | undefined {
		const needs = this.needsOf(row);
		const lines = [notYet].flat();
		const missing = typeof needs === "object" ? needs.findIndex((one) => !this.given.has(one)) : 0;
		return lines[Math.min(missing, lines.length - 1)];
	}

	/** Those who take a thing at some time. */
	private takersOf(key: string): Node[] {
		const takes = (one: Node) => one.getAll(Triggers).some(({ brushType }) => brushType === key);
		return this.node.descendants().filter(takes);
	}

	/** The rows whose scenes take a limit of time away. */
	protected get urgent(): readonly string[] {
		const relaxes = ({ begins = [], before = [] }: ItemTableEntry) => [...begins, ...before].includes(relax);
		return Object.keys(this.config)
			.filter((row) => relaxes(this.config[row]) && !this.given.has(row))
			.map(thingOf);
	}

	/** Something has happened that items may need. */
	protected happened(what: string): void {
		this.state.given.add(what);
		this.perform([this.reveal, ...this.due()]);
	}

	/** Another way to what a row does, and as good: whatever it takes is kept. */
	protected asWellAs(row: string, act: ItemTableEntry): ItemTableEntry {
		const counts = run(() => this.happened(row));
		return { ...act, stays: true, when: () => !this.given.has(row), after: [counts] };
	}

	/** Gives things back that have answered nothing yet: they lie where they were. */
	protected giveBack(...rows: readonly string[]): Cue {
		for (const row of rows) this.state.given.delete(row);
		return show(...rows.map((row) => this.pathOf(row)));
	}

	/** Where the thing of a row is: in the tray, or in the scene. */
	protected pathOf(row: string): string {
		const name = thingOf(row);
		const inTray = `Touch/${name}`;
		return this.mapNode.find(inTray) ? inTray : name;
	}

	/** Shows the things whose time has come, and takes away those whose time is over. */
	protected readonly reveal = now(() => {
		const rows = Object.entries(this.config).filter(
			([row, { appears }]) =>
				appears && !this.given.has(row) && !this.state.isSpent(thingOf(row)) && this.has(appears),
		);
		return rows.flatMap(([row, { from, until }]) => {
			const name = this.pathOf(row);
			if (until && this.has(until)) return [hide(name)];
			return [show(name), ...(from ? [ownerHas(from, true)] : [])];
		});
	});

	/** What points to the next answer: the newest of those whose time has come, one for each move in vain. */
	protected help(): void {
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

	/** Plays this for a player who is stuck, once he has read why his last move was refused. */
	protected helpWith(...cues: Cues): void {
		const ifStuck = now(() => (this.vainMoves.isStuck && !this.isDecided ? cues : []));
		this.after(0, () => this.perform([wait(this.refuser.secondsToRead), ifStuck]));
	}

	/** The scenes that follow by now, each once. */
	protected due(): Cues {
		const scenes = this.follows.filter((one) => !one.helps && !this.followed.has(one) && this.has(one.needs));
		for (const one of scenes) this.followed.add(one);
		// Whoever plays quickly waits at the end: then only the newest ones have the word.
		const told = scenes.flatMap(({ cues }, i) => (i < scenes.length - HEARD ? [wordless(...cues)] : cues));
		const { secondsToRead } = this.refuser;
		// What somebody has just been told, a warning perhaps, isn't talked over.
		return told.length && secondsToRead ? [wait(secondsToRead), ...told] : told;
	}

	/** A thing that stays until everybody has had it is taken away then. */
	protected usedUp(key: string): Cues {
		const thing = `Touch/${key}`;
		return this.state.isUsedUp(key) && this.mapNode.find(thing) ? [hide(thing)] : [];
	}

	/**
	 * Somebody's thing has been picked up (its wiring says "0") or let go: he shows that it is gone. Its first child, shown
	 * meanwhile, is how it looks in the hand.
	 */
	holdCall(event: TouchLike, data: string): void {
		const isHeld = data === "0";
		const [inHand, atRest] = touchedNode(event)?.children ?? [];
		if (inHand) inHand.active = isHeld;
		if (atRest) atRest.active = !isHeld;
		const key = touchedNode(event)?.name ?? "";
		const owner = Object.entries(this.config).find(([row, { from }]) => from && thingOf(row) === key)?.[1]
			.from;
		if (isHeld || this.state.inHand === key) this.state.inHand = isHeld ? key : "";
		if (owner) this.perform([ownerHas(owner, !isHeld)]);
	}
}

/** Who takes something: a place to drop things may lie over him. */
export function nameOf(taker: Node | null): string {
	return taker?.name.replace(/^at /, "") ?? "";
}
