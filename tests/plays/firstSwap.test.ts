import { expect, it } from "vitest";
import { Coord, type Coordinate, GameUtil, TileManager } from "../../game/scripts/board";
import { Play } from "../support/play";
import { drag, tap } from "../support/touch";

/** Two neighbours that make no run. */
function pairInVain(board: TileManager): readonly [Coordinate, Coordinate] {
	const moves = [...GameUtil.moves(board.typeMap ?? [], board.row, board.col)].map(String);
	for (let x = 0; ; x++) {
		const pair = [Coord(x, 0), Coord(x + 1, 0)] as const;
		if (!moves.includes(String(pair)) && board.getType(pair[0]) !== board.getType(pair[1])) return pair;
	}
}

it("shows a swap to whoever has made three in vain, until he touches the board again", async () => {
	const play = await Play.open(9002);
	await play.untilOpen();
	await play.wait(0.5);
	const board = TileManager.instance as TileManager;
	const isShown = (name: string) => play.has(name) && play.node(name).inPlay;
	expect([isShown("hand"), isShown("duihua/nv1")]).toEqual([false, true]);
	for (let i = 0; i < 3; i++) {
		expect(isShown("hand"), `after ${i} in vain`).toBe(false);
		const [from, to] = pairInVain(board).map((cell) => board.getTile(cell)?.node);
		if (from && to) drag(from, to);
		await play.wait(0.6);
	}
	const [from, to] = board.exampleMove() ?? [];
	expect(from && to && Math.hypot(from.x - to.x, from.y - to.y)).toBeCloseTo(from?.width ?? 0);
	expect([isShown("hand"), isShown("duihua/nv1")]).toEqual([true, false]);
	if (from) tap(from);
	await play.wait(0.5);
	expect(isShown("hand")).toBe(false);
	await play.close();
});
