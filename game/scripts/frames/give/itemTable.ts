import { answer, aside, type Cues, meanwhile, moveBy, now, sound, turn } from "../shared/cues";
import type { Owner } from "./owner";

/** What must have happened before: so many answers found, or these rows played. */
export type Needs = number | readonly string[];

/** Whether the player waits until a scene has ended, or until the reply; or for how many seconds of it. */
export type Waiting = boolean | "until the reply" | number;

/**
 * Something that can be given, tapped or swiped, as a level's table has it. Its scene is played in the order of the
 * fields `begins` to `after`.
 */
export interface ItemTableEntry {
	/** The figure that plays the row; without one it is the first in line, or the target. */
	readonly spineName?: string;

	/** Happens first of all. */
	readonly begins?: Cues;
	/** A line that is only heard, before the others. */
	readonly effID?: number;
	/** What the figure does while the line is said, again and again; or first once and then that. */
	readonly spineAnim?: string | readonly [once: string, then: string];
	/** What it wears from then on. */
	readonly skin?: string;
	/** Happens before the line. */
	readonly before?: Cues;
	/** What is said. */
	readonly speakId?: number | readonly number[];
	/** What the figure does from then on instead of idling; or first once and then that. */
	readonly rest?: string | readonly [once: string, then: string];
	/** What is said when the figure rests again, as a rule by another one. */
	readonly reply?: number | readonly number[];
	/** Happens after the lines. */
	readonly after?: Cues;
	/** How long the player waits, if it isn't as with the level's other rows. */
	readonly waits?: Waiting;

	/**
	 * The answer that it counts as; 0 is none. Rows with the same number are parts of one answer: each shows what it does, and the
	 * lines come with the last of them.
	 */
	readonly answerId?: number;
	/** Any row of its answer is enough: they aren't parts of one. */
	readonly either?: boolean;
	/** The node whose children show its item, if not the level's `slots`. */
	readonly slots?: string;
	/** Its item can be used again and again; in a row for one target, by the others too. */
	readonly stays?: boolean;
	/** It counts as a move in vain, however often it is played. */
	readonly inVain?: boolean;
	/** Who has the item until the player takes it. */
	readonly from?: Owner;

	/** The item isn't there before these. */
	readonly appears?: Needs;
	/** The item is gone again once these have happened. */
	readonly until?: Needs;
	/**
	 * No target takes the item before these: until then it is refused with the line `notYet`, or, where there is one for each need,
	 * with that for the first need that isn't met.
	 */
	readonly needs?: Needs;
	readonly notYet?: number | readonly number[];
	/** No target takes the item but at such a moment. */
	readonly when?: () => boolean;

	/** It loses the level. */
	readonly isLose?: boolean;
	/** The line that is said while an item that would lose is held over its target. */
	readonly warns?: number;
	/** Taken before these, the item loses the level, with the scene `early`. */
	readonly safeAfter?: Needs;
	/** It does so, too, at any moment but such a one. */
	readonly safeWhile?: () => boolean;
	readonly early?: Cues;
	/** Is shown, with input closed, before it turns out whether the item came too early. */
	readonly first?: Cues;
}

type More<E> = Partial<Omit<E, "isLose">>;

/** An item that is right to give: its line, what the figure does, and what else there is to say about it. */
export function right(
	speakId?: ItemTableEntry["speakId"],
	spineAnim?: ItemTableEntry["spineAnim"],
	more: More<ItemTableEntry> = {},
): ItemTableEntry {
	return { speakId, spineAnim, ...more };
}

/** An item that loses the level. */
export function losing(
	speakId?: ItemTableEntry["speakId"],
	spineAnim?: ItemTableEntry["spineAnim"],
	more: More<ItemTableEntry> = {},
): ItemTableEntry {
	return { isLose: true, speakId, spineAnim, ...more };
}

/** Two figures are brought together, either of them to the other: the last of so many answers, which loses before the others. */
export const meets = (spineName: string, last: number, more: More<ItemTableEntry> = {}): ItemTableEntry =>
	right(undefined, undefined, { spineName, answerId: last, either: true, safeAfter: last - 1, ...more });

/** Something that changes the scene and answers nothing: a lid, a tool, a drawer. */
export function does(...cues: Cues): ItemTableEntry {
	return { answerId: 0, before: cues };
}

/** What a tool does: it answers nothing, and can be used again. */
export const tool = (...cues: Cues): ItemTableEntry => ({ ...does(...cues), stays: true });

/** A touch that comes to nothing, and is answered by a line, or by the one for this moment. */
export const remark = (line: number | (() => number), more: ItemTableEntry = {}): ItemTableEntry => ({
	...tool(now(() => [meanwhile(answer(typeof line === "number" ? line : line()))])),
	inVain: true,
	waits: false,
	...more,
});

/** A target that a token changes for good. */
export const turned = (line?: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, ["turns", "idle2"], more);

/** A thing of two looks that is opened, or turned, and answers nothing: others may have to wait for it. */
export const opens = (name: string): ItemTableEntry => does(aside("latch"), turn(name));

/** A bag whose zip is opened; it leans over, so that what lies in it can be taken. */
export const unzips = (name: string): ItemTableEntry => does(sound("zip"), moveBy(name, 0.15, { angle: 12 }));

/** A scene that comes once, when its needs are met. */
export interface Following {
	readonly needs: Needs;
	readonly cues: Cues;
	/** It only points to something, for a player who is stuck: while this holds, or until the next such scene has its time. */
	readonly helps?: true | (() => boolean);
}

/** A scene for a level's `follows`. */
export const following = (needs: Needs, ...cues: Cues): Following => ({ needs, cues });

/** The same for what points to the next answer: only a player who is stuck hears it. */
export const reminding = (needs: Needs, ...cues: Cues): Following => ({ needs, cues, helps: true });

/** Between the key of an item and its target, in the name of a row for that target alone: "cloth>floor". */
export const BY = ">";

/** How a figure does for one row what it does for several. */
export const actFor = (motion: string, row: string): string => `${motion} for ${row}`;

/** The key of the item that a row is about. */
export const keyOf = (row: string): string => row.split(BY)[0];

/** The name of the node that shows where an item stays once its row has been played. */
export const landingOf = (row: string): string => `${row} stays`;

/**
 * The table of a level whose items go to one figure, unless a row names another; "" is nobody. The right items are the
 * answers 1, 2, 3 and so on in their order, unless a row says otherwise: 0 is none. A row "cloth>floor" is for the cloth
 * when the floor is its target, and played by that.
 */
export function itemTable<K extends string, E extends ItemTableEntry>(
	figure: string,
	rows: Readonly<Record<K, E>>,
): Readonly<Record<K, E>> {
	let answers = 0;
	const numbered = Object.entries<E>(rows).map(([key, row]) => {
		const answerId = row.isLose ? undefined : (row.answerId ?? ++answers);
		return [key, { spineName: key.split(BY)[1] ?? figure, ...row, answerId }];
	});
	return Object.fromEntries(numbered);
}

/** How many answers a table has. */
export function answersIn(rows: Readonly<Record<string, ItemTableEntry>>): number {
	return new Set(Object.values(rows).flatMap(({ answerId }) => answerId || [])).size;
}
