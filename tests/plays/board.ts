import { type Coordinate, GameUtil, TileManager } from "../../game/scripts/board";
import type { Play } from "../support/play";
import { drag } from "../support/touch";

/** Lays a board that is the same on every run, and lets chance go the same way until the play is over. */
export async function onBoard(seed: number, play: () => Promise<void>): Promise<void> {
	const { random } = Math;
	let state = seed;
	Math.random = () => {
		state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
		return state / 0x80000000;
	};
	try {
		TileManager.init();
		await play();
	} finally {
		Math.random = random;
	}
}

/** Slides tiles that make a run, the one of the least `order` first, until the level is decided. */
export async function playBoard(play: Play, order: (tile: Coordinate) => number): Promise<void> {
	for (let tries = 0; tries < 120 && !play.level.isDecided; tries++) {
		const board = TileManager.instance;
		if (!board) throw new Error("there is no board");
		// It may have gone already, and what it held is still coming down.
		const moves = board.typeMap ? [...GameUtil.moves(board.typeMap, board.row, board.col)] : [];
		const [first] = moves.sort(([a], [b]) => order(a) - order(b));
		const [from, to] = (first ?? []).map((tile) => board.getTile(tile)?.node);
		if (from && to) drag(from, to);
		await play.wait(1.2);
	}
}
