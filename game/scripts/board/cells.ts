/** The kinds of tile. An empty cell holds none. */
export enum TileType {
	A = 1,
	B = 2,
	C = 3,
	D = 4,
}

/** What a board holds, column by column, each from the bottom up. */
export type TypeMap = (TileType | null)[][];

/** Where a slide leads: up is towards the higher row. */
export enum SlideDirection {
	Up = 1,
	Down = 2,
	Left = 3,
	Right = 4,
}

/** The event by which a board tells that it had no move left, and has been laid anew. */
export const LAID_ANEW = "board-laid-anew";
/** The event by which a board tells of a move, and whether it has made a run. */
export const MOVED = "board-moved";

/** The events by which tiles report touches to their board. */
export enum TileEvent {
	TouchStart = "tile-touch-start",
	TouchEnd = "tile-touch-end",
	TouchCancel = "tile-touch-cancel",
}

/** A cell: column `x` from the left, row `y` from the bottom. */
export class Coordinate {
	constructor(
		public x = 0,
		public y = 0,
	) {}

	set(x: number | Coordinate, y = 0): void {
		[this.x, this.y] = typeof x === "number" ? [x, y] : [x.x, x.y];
	}

	copy(): Coordinate {
		return new Coordinate(this.x, this.y);
	}

	compare(x: number | Coordinate, y = 0): boolean {
		return typeof x === "number" ? this.x === x && this.y === y : this.x === x.x && this.y === x.y;
	}

	/** Whether the two cells share a side. */
	isAdjacent(other: Coordinate): boolean {
		return Math.abs(this.x - other.x) + Math.abs(this.y - other.y) === 1;
	}

	toString(): string {
		return `(x:${this.x}, y:${this.y})`;
	}
}

/** Makes a cell's address. */
export function Coord(x = 0, y = 0): Coordinate {
	return new Coordinate(x, y);
}

/** The shape of a run of equal tiles. */
export enum CombinationType {
	Horizontal = 1,
	Vertical = 2,
	Cross = 3,
	TShape = 4,
	LShape = 5,
}

/** A run of equal tiles, or several that cross. */
export class Combination {
	/** The cell in which another run has joined it. */
	commonCoord: Coordinate | null = null;
	type = CombinationType.Horizontal;

	constructor(readonly coords: Coordinate[]) {
		this.updateType();
	}

	/** The cell of a list that belongs to the run, too. */
	include(coords: readonly Coordinate[]): Coordinate | null {
		for (const own of this.coords) {
			const shared = coords.find((coord) => coord.compare(own));
			if (shared) return shared;
		}
		return null;
	}

	/** Takes in a run that crosses this one. */
	merge(coords: readonly Coordinate[], shared: Coordinate): void {
		this.coords.push(...coords.filter((coord) => !coord.compare(shared)));
		this.commonCoord = shared;
		this.updateType();
	}

	updateType(): void {
		const middle = this.commonCoord ?? this.coords[0];
		let up = 0;
		let down = 0;
		let left = 0;
		let right = 0;
		for (const coord of this.coords) {
			if (coord.compare(middle)) continue;
			if (coord.x === middle.x) coord.y > middle.y ? up++ : down++;
			else coord.x < middle.x ? left++ : right++;
		}
		const arms = [up, down, left, right].filter((count) => count > 0).length;
		if (!up && !down) this.type = CombinationType.Horizontal;
		else if (!left && !right) this.type = CombinationType.Vertical;
		else if (arms === 4) this.type = CombinationType.Cross;
		else this.type = arms === 2 ? CombinationType.LShape : CombinationType.TShape;
	}
}
