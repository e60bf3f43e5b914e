import { clock } from "../../../../engine";

/** After so many moves in vain the player gets help. */
const ENOUGH = 3;

/**
 * Counts the moves that have come to nothing since the last right one. Whatever points on by itself asks here first: help
 * comes only to a player who is stuck.
 */
export class VainMoves {
	private count = 0;
	/** When the last one was counted: several places may report the same move. */
	private last = -1;

	constructor(
		/** Called for each move in vain while the player is stuck. */
		private readonly help: () => void,
	) {}

	get isStuck(): boolean {
		return this.count >= ENOUGH;
	}

	/** A move has come to nothing. */
	add(): void {
		if (this.last === clock.now) return;
		this.last = clock.now;
		this.count++;
		if (this.isStuck) this.help();
	}

	/** A right move has been made. */
	clear(): void {
		this.count = 0;
	}
}
