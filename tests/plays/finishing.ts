import type { Node } from "../../engine";
import { Triggers } from "../../game/scripts";
import { GuestFrame } from "../../game/scripts/frames/give/GuestFrame";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, keyOf, type Needs } from "../../game/scripts/frames/give/itemTable";
import { Collision } from "../../game/scripts/toolkit/Collision";
import { TouchInputHandler } from "../../game/scripts/toolkit/swipes";
import { Click, LongPressClick } from "../../game/scripts/toolkit/taps";
import type { Play } from "../support/play";
import type { Direction } from "../support/touch";
import { openToolbox } from "./levels/4003";
import { openSafe } from "./levels/4180";
import { useTools } from "./tools";

/** What a table level knows of itself. */
interface Table {
	readonly config: Readonly<Record<string, ItemTableEntry & { readonly iconName?: string }>>;
	readonly given: ReadonlySet<string>;
	takes(key: string, taker: Node | null, data?: string): boolean;
	rowOf(key: string, taker: Node | null, data?: string): string;
	has(needs?: Needs): boolean;
	isFound(answerId: number): boolean;
	/** What shows only at the end that it has ruined the level, and whether that has happened. */
	ruins(row: string): boolean;
	readonly isSpoilt: boolean;
	/** What can be done again and again, and leads nowhere. */
	isNeedless?(row: string): boolean;
}

interface Move {
	/** The row of the table that it plays. */
	readonly row: string;
	make(): Promise<void>;
}

/** Seconds without anything that can be done, after which nothing will come any more. */
const PATIENCE = 45;
/** What is further apart can't be seen together. */
const SIGHT = 600;

const SWIPES: readonly (readonly [Direction, keyof TouchInputHandler, keyof TouchInputHandler])[] = [
	["up", "upCallback", "upCallbackOther"],
	["down", "downMoveCallback", "downMoveCallbackOther"],
	["left", "leftEndCallback", "leftEndCallbackOther"],
	["right", "rightEndCallback", "rightEndCallbackOther"],
];

/** Whoever spoils these goes on until the clock has run out: no move ends them any more. */
const ENDED_BY_CLOCK = ["Level4006"];

/** Whether `finish` knows how to play a level to its end. */
export const canEnd = ({ level }: Play): boolean =>
	level instanceof ItemTableFrame && !(level.isSpoilt && ENDED_BY_CLOCK.includes(level.node.name));

/** Whether it can also win it: it isn't lost already but for the last move. */
export const canFinish = (play: Play): boolean => canEnd(play) && !(play.level as unknown as Table).isSpoilt;

/**
 * Wins a level that plays by a table, from wherever it stands: makes every move that the table takes by now and that
 * loses nothing. What has been spoilt before is lost by its last move. Fails when answers are missing that nobody can give any
 * more, and says why.
 */
export async function finish(play: Play): Promise<void> {
	const table = play.level as unknown as Table;
	const failed = new Map<string, string>();
	/** How often each has been made: whoever goes from room to room does what is new there first. */
	const made = new Map<string, number>();
	const timesOf = ({ row }: Move) => made.get(row) ?? 0;
	let waited = 0;
	for (;;) {
		await play.until("open input", () => play.isOpen || play.level.isDecided, PATIENCE);
		if (play.level.isDecided) return;
		const before = table.given.size;
		const moves = movesOf(play, table).filter(({ row }) => !failed.has(row));
		// What is begun comes first: another beginning might undo it.
		const fresh = [...moves].sort((a, b) => timesOf(a) - timesOf(b));
		const next = moves.find(({ row }) => isBegun(table, row)) ?? fresh[0];
		if (next) made.set(next.row, timesOf(next) + 1);
		if (next) await next.make().catch((error: Error) => failed.set(next.row, error.message));
		await play.wait(0.5);
		if (table.given.size > before) {
			failed.clear();
			waited = 0;
			continue;
		}
		// Once more a little later: something may have been in its way.
		if (next) failed.set(next.row, failed.get(next.row) ?? "it was offered in vain");
		else failed.clear();
		waited += 0.5;
		if (waited > PATIENCE) throw new Error(`can't be won any more: ${missing(play, table, failed)}`);
	}
}

/** All that the table takes at this moment without a loss, by real touches. */
function movesOf(play: Play, table: Table): Move[] {
	const nodes = play.level.node.descendants();
	const moves: Move[] = [];
	const add = (key: string, taker: Node, data: string, make: Move["make"]) => {
		const row = table.rowOf(key, taker, data);
		// Who only asks somebody what he wants gets no further by it.
		const isAsking = row.startsWith("asks ");
		if (!isAsking && table.takes(key, taker, data) && !loses(table, row)) moves.push({ row, make });
	};
	// Whoever stands in front comes first: others may be half hidden, or outside the screen.
	const takers = nodes.filter((node) => node.inPlay && node.get(Triggers)).reverse();
	for (const thing of nodes) {
		const key = thing.get(Collision)?.brushType;
		const caption = key && captionOf(table, key);
		// … and of several takers on a large map the one who can be seen together with the thing.
		const isFar = (taker: Node) => Number(Math.abs(taker.toWorld().x - thing.toWorld().x) > SIGHT);
		if (key && (thing.inPlay || caption))
			for (const taker of [...takers].sort((a, b) => isFar(a) - isFar(b)))
				if (taker !== thing && taker.getAll(Triggers).some((trigger) => trigger.wants(key)))
					add(key, taker, "", () =>
						caption ? useTools(play, [caption], taker.name) : play.drag(pathOf(thing), pathOf(taker)),
					);
		if (!thing.inPlay) continue;
		const click = thing.get(Click);
		if (click && !click.isDisable)
			add(click.onTouchEndCallback?.data || thing.name, thing, "", () => play.tap(pathOf(thing)));
		const held = thing.get(LongPressClick)?.onTouchStartCallback;
		if (held) add(held.data || thing.name, thing, "", () => play.hold(pathOf(thing)));
		const swipes = thing.get(TouchInputHandler);
		for (const [way, ...callbacks] of SWIPES)
			if (swipes && callbacks.some((callback) => swipes[callback]))
				add(thing.name, thing, "", () => play.swipe(pathOf(thing), way));
	}
	return [...codeOf(play), ...moves, ...verdictOf(play, table)];
}

/** Tells a guest what is right, as soon as that can be known. */
function verdictOf(play: Play, table: Table): Move[] {
	const { level } = play;
	if (!(level instanceof GuestFrame) || !level.guest || !play.node("verdict").inPlay) return [];
	const { who, belongs, after } = level.guest;
	return table.has(after) ? [{ row: `verdict on ${who}`, make: () => play.tap(belongs ? "in" : "out") }] : [];
}

/** What opens the locks whose code can be read, by the level and by the thing that has the keys. */
const LOCKS = [
	["Level4003", "mi_ma", openToolbox],
	["Level4180", "mimasuo", openSafe],
] as const;

/** Types a code, as soon as there are keys for it. */
const codeOf = (play: Play): Move[] =>
	LOCKS.filter(([level, keys]) => play.level.node.name === level && play.node(keys).inPlay).map(
		([, row, open]) => ({ row, make: () => open(play) }),
	);

/** What stands under a thing in the level's bar; nothing if it isn't there. */
const captionOf = ({ config }: Table, key: string): string | undefined =>
	Object.entries(config).find(([row, { iconName }]) => iconName && keyOf(row) === key)?.[1].iconName;

/** Whether another part of the same answer has been given. */
function isBegun({ config, given }: Table, row: string): boolean {
	const id = config[row]?.answerId;
	return !!id && Object.entries(config).some(([other, { answerId }]) => answerId === id && given.has(other));
}

function loses(table: Table, row: string): boolean {
	const { isLose, safeAfter, safeWhile } = table.config[row] ?? {};
	const isEarly = !table.isSpoilt && (!table.has(safeAfter) || safeWhile?.() === false);
	return !!isLose || table.ruins(row) || !!table.isNeedless?.(row) || isEarly;
}

const pathOf = ({ name, parent }: Node): string => (parent ? `${parent.name}/${name}` : name);

/** The answers that are missing, and what is in the way of each. */
function missing(play: Play, table: Table, failed: ReadonlyMap<string, string>): string {
	const nodes = play.level.node.descendants();
	const reasonOf = (row: string, { needs, appears }: ItemTableEntry) => {
		const key = keyOf(row);
		if (failed.has(row)) return failed.get(row);
		if (!table.has(appears)) return `it comes after ${appears}`;
		if (!table.has(needs)) return `it needs ${needs}`;
		const things = nodes.filter((node) => node.get(Collision)?.brushType === key || node.name === key);
		if (!things.length) return "there is no such thing";
		if (!things.some((thing) => thing.inPlay) && !captionOf(table, key)) return "it is hidden";
		return "nobody takes it";
	};
	return Object.entries(table.config)
		.filter(([, { answerId }]) => answerId && !table.isFound(answerId))
		.map(([row, entry]) => `"${row}": ${reasonOf(row, entry)}`)
		.join("; ");
}
