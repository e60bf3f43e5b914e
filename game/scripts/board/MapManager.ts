import { Component, type Point } from "../../../engine";
import type { Coordinate } from "./cells";
import { GameConfig } from "./GameUtil";

/** Knows where the cells of the board lie, round the middle of the container. */
export class MapManager extends Component {
	private static _posMap: Point[][] = [];

	/** The size of a cell in pixels. */
	colSize = 0;
	rowSize = 0;
	col = 0;
	row = 0;
	width = 0;
	height = 0;
	/** The middle of the cell at the bottom left. */
	beginX = 0;
	beginY = 0;

	/** The middle of a cell; none outside the board. */
	static getPos(x: number | Coordinate, y = 0): Point | undefined {
		return typeof x === "number" ? MapManager._posMap[x]?.[y] : MapManager._posMap[x.x]?.[x.y];
	}

	/** Lays the cells out; the level calls it before the board's own `init`. */
	init(): void {
		const { padding, spacing } = GameConfig;
		const { colSize, rowSize, col, row } = this;
		this.width = 2 * padding + colSize * col + spacing * (col - 1);
		this.height = 2 * padding + rowSize * row + spacing * (row - 1);
		this.beginX = -this.width / 2 + padding + colSize / 2;
		this.beginY = -this.height / 2 + padding + rowSize / 2;
		this.generatePosMap();
	}

	/** Measures where the middle of each cell is. */
	generatePosMap(): void {
		const { colSize, rowSize, col, row } = this;
		MapManager._posMap = Array.from({ length: col }, (_, x) =>
			Array.from({ length: row }, (_, y) => ({
				x: this.beginX + x * (colSize + GameConfig.spacing),
				y: this.beginY + y * (rowSize + GameConfig.spacing),
			})),
		);
	}
}
