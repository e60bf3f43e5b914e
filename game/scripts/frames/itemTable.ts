import type { Cues } from "./cues";

/** What must have happened before: so many answers, or the things of these names. */
export type Needs = number | readonly string[];

/** Something that can be given, tapped or swiped, as a level's table has it. */
export interface ItemTableEntry {
	/** The figure that plays for it, if there is one. */
	readonly spineName?: string;
	/** What it does while the line is said, again and again; or first once and then that. */
	readonly spineAnim?: string | readonly [once: string, then: string];
	/** What it wears from then on. */
	readonly skin?: string;
	/** It loses the level. */
	readonly isLose?: boolean;
	/** What is said. */
	readonly speakId?: number | readonly number[];
	/** What is said when the figure idles again: by somebody else, or about how it went. */
	readonly reply?: number | readonly number[];
	/** The answer that it counts as. Things with the same number are one answer, found with the last of them. */
	readonly answerId?: number;
	/** A line that is only heard, before the others. */
	readonly effID?: number;
	/** Happens before the line, and after it. */
	readonly before?: Cues;
	readonly after?: Cues;
	/** What the figure does from then on, if it doesn't idle. */
	readonly rest?: string;
	/** Nobody takes it before these. */
	readonly needs?: Needs;
	/** Taken before these, it loses the level, with the scene `early`. */
	readonly safeAfter?: Needs;
	readonly early?: Cues;
	/** Is shown, with input closed, before it turns out whether it came too early. */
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

/**
 * The table of a level whose items go to one figure, unless a row names another; "" is nobody. The right items are the
 * answers 1, 2, 3 and so on in their order, unless a row says otherwise: 0 is none.
 */
export function itemTable<K extends string, E extends ItemTableEntry>(
	figure: string,
	rows: Readonly<Record<K, E>>,
): Readonly<Record<K, E>> {
	let answers = 0;
	const numbered = Object.entries<E>(rows).map(([key, row]) => {
		const answerId = row.isLose ? undefined : (row.answerId ?? ++answers);
		return [key, { spineName: figure, ...row, answerId }];
	});
	return Object.fromEntries(numbered);
}
