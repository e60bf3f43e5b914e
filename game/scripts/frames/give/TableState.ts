import { BY, type ItemTableEntry, keyOf, type Needs } from "./itemTable";

/** How far an item table is: which rows have been played, which answers are found, and what that makes possible. */
export class TableState {
	/** The rows that have been played, and whatever else has happened that others may need. */
	readonly given = new Set<string>();
	/** The answers that have been found, by their numbers. */
	readonly found = new Set<number>();
	/** The key of the item that the player holds, if it had an owner. */
	inHand = "";

	constructor(private readonly rows: Readonly<Record<string, ItemTableEntry>>) {}

	/** Whether so many answers have been found, or these rows been played. */
	has(needs: Needs = 0): boolean {
		return typeof needs === "number" ? this.found.size >= needs : needs.every((name) => this.given.has(name));
	}

	/**
	 * The name of the row for an item and its target. A token has no row of its own: each target has one, or one for each token
	 * that it takes: "granny", "granny 2", "granny 3".
	 */
	rowOf(key: string, target: string): string {
		const own = key + BY + target;
		if (this.rows[own]) return own;
		if (this.rows[key] || !this.rows[target]) return key;
		let row = target;
		for (let i = 2; this.given.has(row) && this.rows[`${target} ${i}`]; i++) row = `${target} ${i}`;
		return row;
	}

	/** Whether a row can't be played any more: it has been, or its answer is found. A row for one target is played only once. */
	isDone(row: string, { stays, inVain, answerId }: ItemTableEntry): boolean {
		const isOver = !stays || (row.includes(BY) && !inVain);
		return (isOver && this.given.has(row)) || this.found.has(answerId ?? 0);
	}

	/** Whether all targets have had an item that is for several. */
	isUsedUp(key: string): boolean {
		const uses = Object.entries(this.rows).filter(([row]) => keyOf(row) === key);
		return uses.length > 1 && uses.every(([row, entry]) => this.isDone(row, entry));
	}

	/** Whether any target has taken an item and kept it. */
	isSpent(key: string): boolean {
		return [...this.given].some((row) => keyOf(row) === key && this.rows[row] && !this.rows[row].stays);
	}

	/** Whether an item has left its owner: the player holds it, or has given it away. */
	isGone(key: string): boolean {
		return this.inHand === key || this.given.has(key);
	}

	/** Whether everything that belongs to an answer has been given; or anything of it, where that is enough. */
	isWhole(answerId: number): boolean {
		const parts = Object.entries(this.rows).filter(([, entry]) => entry.answerId === answerId);
		return parts.some(([, { either }]) => either) || parts.every(([row]) => this.given.has(row));
	}
}
