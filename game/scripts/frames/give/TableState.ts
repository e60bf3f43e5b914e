import { BY, type ItemTableEntry, type Needs, thingOf } from "./itemTable";

/** What has come of an item table so far: what was given, which answers are found, and what that makes possible. */
export class TableState {
	/** The rows that have been played, and whatever else has happened that others may need. */
	readonly given = new Set<string>();
	/** The answers that have been found, by their numbers. */
	readonly found = new Set<number>();
	/** The thing that the player holds, if somebody had it before. */
	inHand = "";

	constructor(private readonly rows: Readonly<Record<string, ItemTableEntry>>) {}

	/** Whether so many answers have been found, or these things have happened. */
	has(needs: Needs = 0): boolean {
		return typeof needs === "number" ? this.found.size >= needs : needs.every((name) => this.given.has(name));
	}

	/**
	 * The name of the row for a thing and whoever takes it. A token has none of its own: whoever takes it has one, or, if he
	 * takes several, one for each: "granny", "granny 2", "granny 3".
	 */
	rowOf(key: string, taker: string): string {
		const own = key + BY + taker;
		if (this.rows[own]) return own;
		if (this.rows[key] || !this.rows[taker]) return key;
		let row = taker;
		for (let i = 2; this.given.has(row) && this.rows[`${taker} ${i}`]; i++) row = `${taker} ${i}`;
		return row;
	}

	/** Whether a row can't be played any more: it has been, or its answer is found. One taker has a thing only once. */
	isDone(row: string, { stays, inVain, answerId }: ItemTableEntry): boolean {
		const isOver = !stays || (row.includes(BY) && !inVain);
		return (isOver && this.given.has(row)) || this.found.has(answerId ?? 0);
	}

	/** Whether everybody has had a thing that is for several. */
	isUsedUp(key: string): boolean {
		const uses = Object.entries(this.rows).filter(([row]) => thingOf(row) === key);
		return uses.length > 1 && uses.every(([row, entry]) => this.isDone(row, entry));
	}

	/** Whether somebody has taken a thing and kept it, whoever it was. */
	isSpent(key: string): boolean {
		return [...this.given].some((row) => thingOf(row) === key && this.rows[row] && !this.rows[row].stays);
	}

	/** Whether a thing has left its owner: the player holds it, or has given it away. */
	isGone(key: string): boolean {
		return this.inHand === key || this.given.has(key);
	}

	/** Whether everything that belongs to an answer has been given; or anything of it, where that is enough. */
	isWhole(answerId: number): boolean {
		return Object.entries(this.rows).every(
			([row, entry]) => entry.answerId !== answerId || entry.either || this.given.has(row),
		);
	}
}
