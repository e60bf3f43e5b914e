import { type Coordinate, type SlideDirection, TileType } from "./cells";
import { MapManager } from "./MapManager";
import { TileManager } from "./TileManager";

/** Numbers of the board of fixed size. */
const GameConfigThree = {
	row: 8,
	col: 11,
	types: [TileType.A, TileType.B, TileType.C] as readonly TileType[],
} as const;

/** Lays out the cells of the board of fixed size. */
export class MapManagerThree extends MapManager {
	col = GameConfigThree.col;
	row = GameConfigThree.row;
}

/** The board of fixed size: 11 by 8 cells, three kinds of tile, and nothing falls. */
export class TileManagerThree extends TileManager {
	col = GameConfigThree.col;
	row = GameConfigThree.row;
	protected readonly types = GameConfigThree.types;

	tryExchangeByTouch(a: Coordinate, b: Coordinate): void {
		console.info(`尝试点击交换方块 | coord1: ${a} | coord2: ${b}`);
		super.tryExchangeByTouch(a, b);
	}

	tryExchangeBySlid(coord: Coordinate, direction: SlideDirection): void {
		console.info(`点击交换方块 | coord1: ${coord} | direction: ${direction}`);
		super.tryExchangeBySlid(coord, direction);
	}
}
