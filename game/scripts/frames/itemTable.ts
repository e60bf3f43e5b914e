import type { Cues } from "./cues";

/** An item that can be given, as a level's table has it. */
export interface ItemTableEntry {
	/** The figure that plays for it. */
	readonly spineName: string;
	/** What it does while the line is said, again and again; or first once and then that. */
	readonly spineAnim?: string | readonly [once: string, then: string];
	readonly isLose: boolean;
	/** What is said. */
	readonly speakId?: number | readonly number[];
	/** The answer that it counts as; none for one that loses. */
	readonly answerId?: number;
	/** A line that is only heard, before the others. */
	readonly effID?: number;
	/** Happens before the line, and after it. */
	readonly before?: Cues;
	readonly after?: Cues;
	/** What the figure does from then on, if it isn't "idle". */
	readonly rest?: string;
}

type More = Partial<Omit<ItemTableEntry, "isLose">>;
type Row = Omit<ItemTableEntry, "spineName"> & More;

/** An item that is right to give: its line, what the figure does, and what else there is to say about it. */
export function right(speakId?: Row["speakId"], spineAnim?: Row["spineAnim"], more: More = {}): Row {
	return { isLose: false, speakId, spineAnim, ...more };
}

/** An item that loses the level. */
export function losing(speakId?: Row["speakId"], spineAnim?: Row["spineAnim"], more: More = {}): Row {
	return { isLose: true, speakId, spineAnim, ...more };
}

/**
 * The table of a level whose items go to one figure, unless a row names another. The right items are the answers 1, 2, 3
 * and so on in their order, unless a row says otherwise.
 */
export function itemTable<K extends string>(
	figure: string,
	rows: Readonly<Record<K, Row>>,
): Readonly<Record<K, ItemTableEntry>> {
	let answers = 0;
	const numbered = Object.entries<Row>(rows).map(([key, row]) => {
		const answerId = row.isLose ? undefined : (row.answerId ?? ++answers);
		return [key, { spineName: figure, ...row, answerId }];
	});
	return Object.fromEntries(numbered);
}
