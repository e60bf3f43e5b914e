import { Coord, SlideDirection } from "./cells";
import { GameUtil } from "./GameUtil";
import type { Tile } from "./Tile";
import type { TileManager } from "./TileManager";

/** The length of a slide. */
const LENGTH = 30;

/** The four tries, in the orders that are drawn from. */
const { Up, Down, Left, Right } = SlideDirection;
const ORDERS = [
	[Right, Left, Up, Down],
	[Left, Right, Up, Down],
	[Up, Right, Left, Down],
	[Down, Right, Left, Up],
] as const;

/** Automatic play: slides a tile drawn by chance towards each of its neighbours. */
export function slideByChance(board: TileManager): void {
	const x = Math.floor(Math.random() * board.col);
	const y = Math.floor(Math.random() * board.row);
	const tile = board.getTile(x, y);
	const order = ORDERS[Math.floor(ORDERS.length * Math.random())];
	if (!tile) return;
	for (const direction of order) slide(board, x, y, tile, direction);
}

/** Slides the tile of a cell towards its neighbour on that side, if there is one. */
export function slide(board: TileManager, x: number, y: number, tile: Tile, direction: SlideDirection): void {
	const neighbour = GameUtil.getCoordByDirection(Coord(x, y), direction, board.row, board.col);
	if (!neighbour || !board.getTile(neighbour)) return;
	const from = { x: tile.node.x, y: board.node.y };
	const to = { x: from.x + (neighbour.x - x) * LENGTH, y: from.y + (neighbour.y - y) * LENGTH };
	board.onTileTouchStart(Coord(x, y), from);
	board.onTileTouchCancel(Coord(x, y), to);
}
