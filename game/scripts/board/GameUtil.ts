import type { Point } from "../../../engine";
import { Combination, Coord, type Coordinate, SlideDirection, TileType, type TypeMap } from "./cells";

/** Numbers of the swap-to-match-three board. */
export const GameConfig = {
	types: [TileType.A, TileType.B, TileType.C, TileType.D] as readonly TileType[],
	/** The gap between cells, in pixels. */
	spacing: 0,
	/** The margin round the board, in pixels. */
	padding: 0,
} as const;

/** The two other cells that, holding what a cell holds, let one swap make a run. */
const MOVES: readonly (readonly [number, number, number, number])[] = [
	[1, 0, 3, 0],
	[2, 0, 3, 0],
	[1, 0, 2, -1],
	[1, 0, 2, 1],
	[2, 0, 1, -1],
	[2, 0, 1, 1],
	[1, -1, 2, -1],
	[1, 1, 2, 1],
	[0, 1, 0, 3],
	[0, 2, 0, 3],
	[0, 1, -1, 2],
	[0, 1, 1, 2],
	[0, 2, -1, 1],
	[0, 2, 1, 1],
	[-1, 1, -1, 2],
	[1, 1, 1, 2],
];

/** The rules of the board. They draw nothing and wait for nothing. */
export class GameUtil {
	/** A kind of tile by chance, but none of the excluded ones. */
	static getRandomType(
		excluded: readonly TileType[] = [],
		types: readonly TileType[] = GameConfig.types,
	): TileType {
		const left = types.filter((type) => !excluded.includes(type));
		return left[Math.floor(left.length * Math.random())];
	}

	/** The way from one point to another; a diagonal is horizontal. */
	static getSlidDirection(from: Point, to: Point): SlideDirection {
		const dx = to.x - from.x;
		const dy = to.y - from.y;
		if (Math.abs(dx) < Math.abs(dy)) return dy > 0 ? SlideDirection.Up : SlideDirection.Down;
		return dx > 0 ? SlideDirection.Right : SlideDirection.Left;
	}

	/** The neighbour on a side; none at the edge of the board. */
	static getCoordByDirection(
		{ x, y }: Coordinate,
		direction: SlideDirection,
		rows: number,
		cols: number,
	): Coordinate | null {
		if (direction === SlideDirection.Up) return y === rows - 1 ? null : Coord(x, y + 1);
		if (direction === SlideDirection.Down) return y === 0 ? null : Coord(x, y - 1);
		if (direction === SlideDirection.Left) return x === 0 ? null : Coord(x - 1, y);
		return x === cols - 1 ? null : Coord(x + 1, y);
	}

	/** A full board without runs. */
	static getInitTypeMap(rows: number, cols: number, types: readonly TileType[] = GameConfig.types): TypeMap {
		const map: TileType[][] = [];
		for (let x = 0; x < cols; x++) {
			map[x] = [];
			for (let y = 0; y < rows; y++) {
				const excluded: TileType[] = [];
				if (x > 1 && map[x - 1][y] === map[x - 2][y]) excluded.push(map[x - 1][y]);
				if (y > 1 && map[x][y - 1] === map[x][y - 2]) excluded.push(map[x][y - 1]);
				map[x][y] = GameUtil.getRandomType(excluded, types);
			}
		}
		return map;
	}

	/** The runs of three and more; those that cross are one. */
	static getCombinations(map: TypeMap, rows: number, cols: number): Combination[] {
		const found: Combination[] = [];
		for (let y = 0; y < rows; y++)
			for (const { end, length } of runs(cols, (x) => map[x][y]))
				found.push(new Combination(Array.from({ length }, (_, i) => Coord(end - i, y))));
		for (let x = 0; x < cols; x++)
			for (const { end, length } of runs(rows, (y) => map[x][y])) {
				const run = Array.from({ length }, (_, i) => Coord(x, end - i));
				const crossed = found.find((one) => one.include(run));
				const shared = crossed?.include(run);
				if (crossed && shared) crossed.merge(run, shared);
				else found.push(new Combination(run));
			}
		return found;
	}

	/** Whether some cells lie so that a swap would bring three alike into line; empty cells count as alike, too. */
	static hasValidCombo(map: TypeMap, rows: number, cols: number): boolean {
		const isOn = (x: number, y: number) => x >= 0 && x < cols && y >= 0 && y < rows;
		for (let y = 0; y < rows; y++)
			for (let x = 0; x < cols; x++)
				for (const [ax, ay, bx, by] of MOVES) {
					if (!isOn(x + ax, y + ay) || !isOn(x + bx, y + by)) continue;
					const type = map[x][y];
					if (map[x + ax][y + ay] === type && map[x + bx][y + by] === type) return true;
				}
		return false;
	}

	/** The swaps of two tiles that make a run: what the player can still do. */
	static *moves(map: TypeMap, rows: number, cols: number): Generator<readonly [Coordinate, Coordinate]> {
		for (let x = 0; x < cols; x++)
			for (let y = 0; y < rows; y++)
				for (const next of [Coord(x + 1, y), Coord(x, y + 1)]) {
					const type = map[x][y];
					const other = map[next.x]?.[next.y];
					if (!type || !other || type === other) continue;
					const swapped = map.map((column) => [...column]);
					swapped[x][y] = other;
					swapped[next.x][next.y] = type;
					if (isInRun(swapped, x, y) || isInRun(swapped, next.x, next.y)) yield [Coord(x, y), next];
				}
	}
}

/** The runs of three and more in a line of cells, each by its last cell. */
function runs(length: number, at: (i: number) => TileType | null): { end: number; length: number }[] {
	const found: { end: number; length: number }[] = [];
	let count = 0;
	for (let i = 0; i < length; i++) {
		count = i > 0 && at(i) && at(i) === at(i - 1) ? count + 1 : 1;
		if (count >= 3 && (i === length - 1 || at(i + 1) !== at(i))) found.push({ end: i, length: count });
	}
	return found;
}

function isInRun(map: TypeMap, x: number, y: number): boolean {
	const type = map[x][y];
	const reach = (dx: number, dy: number) => {
		let count = 0;
		while (map[x + dx * (count + 1)]?.[y + dy * (count + 1)] === type) count++;
		return count;
	};
	return reach(1, 0) + reach(-1, 0) >= 2 || reach(0, 1) + reach(0, -1) >= 2;
}
