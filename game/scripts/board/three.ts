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
	override col = GameConfigThree.col;
	override row = GameConfigThree.row;
}

/** The board of fixed size: 11 by 8 cells, three kinds of tile, and nothing falls. */
export class TileManagerThree extends TileManager {
	override col = GameConfigThree.col;
	override row = GameConfigThree.row;
	protected override readonly types = GameConfigThree.types;

	override tryExchangeByTouch(a: Coordinate, b: Coordinate): void {
		console.info(`尝试点击交换方块 | coord1: ${a} | coord2: ${b}`);
		super.tryExchangeByTouch(a, b);
	}

	override tryExchangeBySlid(coord: Coordinate, direction: SlideDirection): void {
		console.info(`点击交换方块 | coord1: ${coord} | direction: ${direction}`);
		super.tryExchangeBySlid(coord, direction);
	}
}
