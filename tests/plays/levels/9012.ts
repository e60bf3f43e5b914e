import { expect } from "vitest";
import { Label } from "../../../engine";
import { type Coordinate, GameUtil, TileManager } from "../../../game/scripts/board";
import type { Play } from "../../support/play";
import { drag } from "../../support/touch";
import { onBoard } from "../board";

/** Makes the topmost move that can be reached, as long as it goes on. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(4, async () => {
		while (!play.level.isDecided) {
			const board = TileManager.instance;
			if (!board?.typeMap) throw new Error("there is no board");
			const nodes = (move: readonly Coordinate[]) => move.map((tile) => board.getTile(tile)?.node);
			const [best] = [...GameUtil.moves(board.typeMap, board.row, board.col)]
				.filter((move) => nodes(move).every((node) => node && node.toWorld().y > 30))
				.sort(([a], [b]) => b.y - a.y);
			const [from, to] = nodes(best ?? []);
			if (from && to) drag(from, to);
			await play.wait(2);
		}
	});
	expect(play.node("seconds").get(Label)?.text).toBe("0");
}

/** Looks on. */
export const lost = (play: Play) => play.untilOpen();
