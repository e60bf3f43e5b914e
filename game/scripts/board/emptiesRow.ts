import type { Coordinate, TypeMap } from "./cells";
import { GameUtil } from "./GameUtil";

/**
 * Whether somebody who makes the topmost move again and again empties a board's row `top`, with tiles that fall. `isInReach` says
 * where he can touch it.
 */
export function emptiesRow(map: TypeMap, top: number, isInReach: (cell: Coordinate) => boolean): boolean {
	const rows = top + 1;
	let left = map.map((column) => column.slice(0, rows));
	for (;;) {
		const moves = [...GameUtil.moves(left, rows, left.length)].filter((move) => move.every(isInReach));
		if (!moves.length) return false;
		const [a, b] = moves.reduce((best, move) => (move[0].y > best[0].y ? move : best));
		[left[a.x][a.y], left[b.x][b.y]] = [left[b.x][b.y], left[a.x][a.y]];
		for (;;) {
			const runs = GameUtil.getCombinations(left, rows, left.length);
			if (!runs.length) break;
			for (const { coords } of runs) for (const { x, y } of coords) left[x][y] = null;
			left = left.map((column) => {
				const fallen = column.filter((type) => type);
				return [...fallen, ...column.slice(fallen.length).fill(null)];
			});
		}
		if (left.every((column) => !column[top])) return true;
	}
}
