import { Coord, type Coordinate, GameUtil, TileManager } from "../../game/scripts/board";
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

/** Slides tiles that make a run, those that please first, until the level is decided. */
export async function playBoard(play: Play, pleases: (tile: Coordinate) => boolean): Promise<void> {
	for (let moves = 0; moves < 120 && !play.level.isDecided; moves++) {
		const board = TileManager.instance;
		if (!board?.typeMap) throw new Error("there is no board");
		const all = [...GameUtil.moves(board.typeMap, board.row, board.col)];
		const [from, to] = all.find(([tile]) => pleases(tile)) ??
			all[moves % Math.max(1, all.length)] ?? [Coord(), Coord()];
		const nodes = [from, to].map((tile) => board.getTile(tile)?.node);
		if (nodes[0] && nodes[1]) drag(nodes[0], nodes[1]);
		await play.wait(1.2);
	}
}
