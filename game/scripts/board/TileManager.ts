import { Component, engine, type Node, type Point, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { DictionaryUtil } from "../utils/DictionaryUtil";
import {
	type Combination,
	Coord,
	type Coordinate,
	LAID_ANEW,
	MOVED,
	SlideDirection,
	TileEvent,
	type TileType,
	type TypeMap,
} from "./cells";
import { GameConfig, GameUtil } from "./GameUtil";
import { MapManager } from "./MapManager";
import { PoolsManager } from "./PoolsManager";
import { slide, slideByChance } from "./slideByChance";
import { Tile } from "./Tile";

/** Seconds that a swap takes, and between the steps of a clearing. */
const SWAP = 0.1;
const PAUSE = 0.25;
/** Seconds that a tile falls for each row, and that it takes to settle. */
const FALL = 0.1;
const SETTLE = 0.05;
/** How far a falling tile dips below its cell. */
const DIP = 10;
/** Where a stone lies when both columns beneath it are empty. */
const STONE_BOTTOM = -855;
/** How often a board is drawn in search of one that offers a move. */
const DRAWS = 100;
/** Seconds from column to column when the whole board gives way. */
const WAVE = 0.07;

/** Which cells of a board get a tile. */
type Plan = (x: number, y: number) => boolean;

/** What a cell is to hold: after its column and row, or its place. */
type Content<T> = [x: number, y: number, value: T | null] | [coord: Coordinate, value: T | null];

function write<T>(map: (T | null)[][] | null, cell: Content<T>): void {
	const [x, y, value] = cell.length === 3 ? cell : [cell[0].x, cell[0].y, cell[1]];
	if (map?.[x]) map[x][y] = value;
}

/**
 * A board on which neighbouring tiles are swapped: three alike in a line vanish. Nothing comes in for them;
 * when no move is left, the board is laid anew. Attempts may run side by side.
 */
export class TileManager extends Component {
	/** The board of the open level. */
	static instance: TileManager | null = null;

	/** Holds the tiles, round its origin. */
	container: Node | null = null;
	/** Hidden whenever the selection changes. */
	selectFrame: Node | null = null;
	/** Tiles fall into the empty cells beneath them. */
	isFallDown = false;
	/** With `isFallDown`: the level hears by "falldown" how many rows at the top have become empty. */
	isContainUp = false;
	col = 0;
	row = 0;
	/** Sink as the columns beneath them empty, two columns each. */
	shitou1: Node | null = null;
	shitou2: Node | null = null;
	shitou3: Node | null = null;
	shitou4: Node | null = null;

	typeMap: TypeMap | null = null;
	tileMap: (Tile | null)[][] | null = null;
	selectedCoord: Coordinate | null = null;
	/** The tile that stands out as the selected one. */
	private shown: Tile | null = null;
	/** Where a touch began that may still become a slide. */
	tileTouchStartPos: Point | null = null;
	/** The runs of the latest scan; all attempts share them. */
	combinations: Combination[] = [];
	readonly shitouPositionYList = new DictionaryUtil<number>();
	/** The stones beneath which both columns have become empty: they fall out, and never come back. */
	private readonly fallen = new Set<Node>();
	/** The highest row that has not been reported as emptied. */
	maxRow = 0;

	/** The kinds of tile on this board. */
	protected readonly types: readonly TileType[] = GameConfig.types;

	/** Lays the open level's board; its `MapManager` comes first. */
	static init(): void {
		TileManager.instance?.layOut();
	}

	override start(): void {
		TileManager.instance = this;
		const bus = GameApp.eventManager;
		bus.on(TileEvent.TouchStart, this.onTileTouchStart, this);
		bus.on(TileEvent.TouchEnd, this.onTileTouchEnd, this);
		bus.on(TileEvent.TouchCancel, this.onTileTouchCancel, this);
	}

	override onDestroy(): void {
		GameApp.eventManager.forget(this);
		if (TileManager.instance === this) TileManager.instance = null;
	}

	private layOut(): void {
		this.maxRow = this.row - 1;
		this.regenerate();
		for (const [i, stone] of this.stones().entries()) if (stone) this.shitouPositionYList.set(i + 1, stone.y);
	}

	private stones(): (Node | null)[] {
		return [this.shitou1, this.shitou2, this.shitou3, this.shitou4];
	}

	// ---- touches

	onTileTouchStart(coord: Coordinate, location: Point): void {
		// A selected tile may have vanished with a run, perhaps under the finger: then nothing is left of that touch.
		const selected = this.selectedCoord && this.getTile(this.selectedCoord) ? this.selectedCoord : null;
		this.tileTouchStartPos = null;
		if (selected?.isAdjacent(coord)) {
			this.tryExchangeByTouch(selected, coord);
			this.setSelectedTile(null);
			return;
		}
		this.tileTouchStartPos = location;
		if (selected?.compare(coord)) return;
		this.setSelectedTile(coord);
		// Two tiles that don't touch can't change places.
		if (selected) GameApp.eventManager.emit(MOVED, false);
	}

	onTileTouchEnd(): void {
		this.tileTouchStartPos = null;
	}

	onTileTouchCancel(coord: Coordinate, location: Point): void {
		const from = this.tileTouchStartPos;
		if (!from) return;
		this.tryExchangeBySlid(coord, GameUtil.getSlidDirection(from, location));
		this.tileTouchStartPos = null;
	}

	setSelectedTile(coord: Coordinate | null): void {
		this.selectedCoord = coord;
		if (this.selectFrame) this.selectFrame.active = false;
		this.showSelected();
	}

	/** The tile on the selected cell stands out; another one may have come to lie there. */
	private showSelected(): void {
		const tile = (this.selectedCoord && this.getTile(this.selectedCoord)) ?? null;
		if (tile === this.shown) return;
		this.shown?.showSelected(false);
		tile?.showSelected(true);
		this.shown = tile;
	}

	tryExchangeByTouch(a: Coordinate, b: Coordinate): void {
		this.tryExchange(a, b);
	}

	tryExchangeBySlid(coord: Coordinate, direction: SlideDirection): void {
		const neighbour = GameUtil.getCoordByDirection(coord, direction, this.row, this.col);
		if (!neighbour) return;
		this.tryExchange(coord, neighbour);
		this.setSelectedTile(null);
	}

	// ---- swaps and what follows

	/** Swaps two tiles; they go back unless that makes a run. `done` is called when the attempt is over. */
	tryExchange(a: Coordinate, b: Coordinate, done?: () => void): void {
		this.exchangeTiles(a, b, () => {
			this.combinations = this.scan();
			if (!this.combinations.length) {
				this.exchangeTiles(a, b, () => {
					// The last look at the board may have come while these two stood in each other's place.
					this.keepCheckingUntilNoMoreCombiantion();
					GameApp.eventManager.emit(MOVED, false);
					done?.();
				});
				return;
			}
			GameApp.eventManager.emit(MOVED, true);
			this.after(PAUSE, () =>
				this.clearRuns(() => {
					this.keepCheckingUntilNoMoreCombiantion();
					done?.();
				}),
			);
		});
	}

	/** Lets two tiles change places; nothing happens when a cell is empty. */
	exchangeTiles(a: Coordinate, b: Coordinate, done?: () => void): void {
		const tileA = this.getTile(a);
		const tileB = this.getTile(b);
		if (!tileA || !tileB) {
			done?.();
			return;
		}
		const typeA = this.getType(a) ?? null;
		this.put(a, this.getType(b) ?? null, tileB);
		this.put(b, typeA, tileA);
		for (const tile of [tileA, tileB]) {
			const place = MapManager.getPos(tile.coord);
			if (place) tile.travel([SWAP, place]);
		}
		this.after(SWAP, () => done?.());
	}

	/** Clears the runs of the latest scan, and lets the tiles above fall where they do. */
	private clearRuns(done: () => void): void {
		this.eliminateCombinations();
		this.after(PAUSE, () => {
			if (this.isFallDown) this.falldown(() => this.after(PAUSE, done));
			else done();
		});
	}

	eliminateCombinations(): void {
		GameApp.audioManager.playEffect("eliminate");
		for (const { coords } of this.combinations) for (const coord of coords) this.eliminateTile(coord);
		this.combinations = [];
	}

	eliminateTile(coord: Coordinate): void {
		this.getTile(coord)?.disappear();
		this.setTile(coord, null);
		this.setType(coord, null);
		this.showSelected();
	}

	/** Clears what has come into line meanwhile; lays the board anew when the player could do nothing more. */
	keepCheckingUntilNoMoreCombiantion(): void {
		this.combinations = this.scan();
		const next = () => {
			if (this.combinations.length)
				this.clearRuns(() => {
					this.combinations = this.scan();
					this.after(PAUSE, next);
				});
			else if (this.typeMap && !this.isEmpty && !this.hasMove(this.typeMap)) {
				this.regenerate();
				GameApp.eventManager.emit(LAID_ANEW);
			}
		};
		next();
	}

	private scan(): Combination[] {
		return this.typeMap ? GameUtil.getCombinations(this.typeMap, this.row, this.col) : [];
	}

	private get isEmpty(): boolean {
		return !this.tileMap?.some((column) => column.some((tile) => tile));
	}

	/**
	 * Lays the board anew, with a move in it. What the player has opened stays open, and what has sunk stays down, as far as there can
	 * be a move then.
	 */
	private regenerate(): void {
		const { row, col } = this;
		const old = this.typeMap?.map((column) => [...column]);
		const room = this.room();
		const isShaft = (x: number) => !this.isContainUp && !!old && !old[x].some((type) => type);
		const raised: Plan = (x) => room[x] > 0;
		const plans: readonly Plan[] = [
			...(old && GameUtil.hasValidCombo(old, row, col) ? [(x: number, y: number) => !!old[x][y]] : []),
			(x, y) => y < room[x] && !isShaft(x),
			(x, y) => y < room[x],
			raised,
		];
		this.removeAllTiles();
		if (this.generateInitTypeMap(plans) === raised) this.raiseStones();
		this.generateTiles();
	}

	/** How many tiles each column has room for beneath its stone; none where that has fallen out. */
	private room(): number[] {
		const stones = this.stones();
		const cell = this.cellHeight;
		return Array.from({ length: this.col }, (_, x) => {
			const i = Math.floor(x / 2);
			const [stone, start] = [stones[i], this.shitouPositionYList.get(i + 1)];
			// On its last row it may still be on its way.
			if (stone && this.fallen.has(stone)) return 0;
			const sunk = stone && start && cell ? Math.ceil((start - stone.y) / cell - 0.1) : 0;
			return Math.max(0, this.row - sunk);
		});
	}

	/** Those that haven't fallen out lie on a full board again. */
	private raiseStones(): void {
		for (const [i, stone] of this.stones().entries()) {
			const start = this.shitouPositionYList.get(i + 1);
			if (stone && start && stone.y > STONE_BOTTOM && !this.fallen.has(stone))
				tween(stone).to(0.3, { y: start }).start();
		}
	}

	removeAllTiles(): void {
		for (const [x, column] of (this.tileMap ?? []).entries())
			for (const y of column.keys()) this.eliminateTile(Coord(x, y));
	}

	/** Lets all tiles go for good, from the middle outwards, and what they have held comes down. */
	giveWay(): void {
		// Without its kinds the board is never laid anew.
		this.typeMap = null;
		const middle = (this.col - 1) / 2;
		GameApp.audioManager.playEffect("eliminate");
		for (let x = 0; x < this.col; x++)
			this.after(WAVE * Math.abs(x - middle), () => {
				for (let y = 0; y < this.row; y++) this.eliminateTile(Coord(x, y));
			});
		if (this.isFallDown) this.after(WAVE * middle, () => this.falldown());
	}

	/** Draws what the board holds, by the first plan that allows for a move; gives that plan. */
	generateInitTypeMap(plans: readonly Plan[]): Plan | undefined {
		// Where rows have been cleared for good, somebody stands now.
		const top = this.isContainUp ? this.maxRow : this.row;
		return plans.find((isFilled) => {
			for (let draw = 0; draw < DRAWS; draw++) {
				const map = GameUtil.getInitTypeMap(this.row, this.col, this.types) as TypeMap;
				this.typeMap = map.map((column, x) =>
					column.map((type, y) => (y <= top && isFilled(x, y) ? type : null)),
				);
				if (this.hasMove(this.typeMap)) return true;
			}
			return false;
		});
	}

	/** Whether the player can do something where he can touch the board: one that rises reaches beyond the screen. */
	private hasMove(map: TypeMap): boolean {
		return this.firstMove(map) !== null;
	}

	/** Two neighbours within reach that make a run when they change places: the ones farthest to the left. */
	private firstMove(map: TypeMap): readonly Coordinate[] | null {
		for (const move of GameUtil.moves(map, this.row, this.col))
			if (move.every((cell) => this.isInReach(cell))) return move;
		return null;
	}

	/** A rising board begins below the screen: a tile can be touched once half of it is seen. */
	private isInReach(cell: Coordinate): boolean {
		const place = MapManager.getPos(cell);
		return !place || !this.container || this.container.toWorld(place).y >= engine.view.y;
	}

	private get cellHeight(): number {
		return (MapManager.getPos(0, 1)?.y ?? 0) - (MapManager.getPos(0, 0)?.y ?? 0);
	}

	/** Two tiles whose swap makes a run, to show how it is done; none while the board has no move. */
	exampleMove(): readonly [Node, Node] | null {
		const [from, to] = (this.typeMap && this.firstMove(this.typeMap)) ?? [];
		const [a, b] = [from && this.getTile(from)?.node, to && this.getTile(to)?.node];
		return a && b ? [a, b] : null;
	}

	generateTiles(): void {
		this.tileMap = (this.typeMap ?? []).map((column, x) =>
			column.map((type, y) => (type ? this.getNewTile(x, y, type) : null)),
		);
	}

	getNewTile(x: number, y: number, type: TileType): Tile | null {
		const node = PoolsManager.get();
		const tile = node?.get(Tile);
		const place = MapManager.getPos(x, y);
		if (!node || !tile || !place) return null;
		node.parent = this.container;
		node.position = place;
		this.after(0, () => {
			if (tile.coord.compare(x, y)) node.position = place;
		});
		tile.init();
		tile.setCoord(x, y);
		tile.setType(type);
		tile.appear();
		return tile;
	}

	// ---- falls

	/** Lets tiles fall into the empty cells beneath them; `done` is called when the last one has settled. */
	falldown(done?: () => void): void {
		let longest = 0;
		for (let x = 0; x < this.col; x++) {
			let y = 0;
			for (let from = 0; from < this.row; from++) {
				const tile = this.getTile(x, from);
				const type = this.getType(x, from);
				if (!tile || !type) continue;
				if (from > y) {
					this.put(Coord(x, y), type, tile);
					this.put(Coord(x, from), null, null);
					const seconds = FALL * (from - y);
					longest = Math.max(longest, seconds + SETTLE);
					const place = MapManager.getPos(x, y);
					if (place) tile.travel([seconds, { ...place, y: place.y - DIP }], [SETTLE, place]);
				}
				y++;
			}
		}
		// By time, not by the tiles: one that is cleared in its fall never arrives.
		const settled = () => {
			if (this.isContainUp) this.judgeEliminateRow();
			else
				for (const [i, stone] of this.stones().entries())
					if (stone)
						this.judgeTile(stone.y, this.shitouPositionYList.get(i + 1) ?? stone.y, stone, 2 * i, 2 * i + 1);
			done?.();
		};
		if (longest) this.after(longest, settled);
		else settled();
	}

	/** Lets a stone sink by the rows that are empty in both of its columns. It stays down when the board is laid anew. */
	judgeTile(currentY: number, startY: number, stone: Node, firstColumn: number, secondColumn: number): void {
		let filled = 0;
		while (filled < this.row && (this.getTile(firstColumn, filled) || this.getTile(secondColumn, filled)))
			filled++;
		const sunk = (this.row - filled) * this.cellHeight;
		const y = filled ? startY - sunk : STONE_BOTTOM;
		if (!filled) this.fallen.add(stone);
		if (y < currentY) tween(stone).to(0.3, { y }).start();
	}

	/** Tells the level how many more rows at the top have become empty. */
	judgeEliminateRow(): void {
		let count = 0;
		while (this.maxRow >= 0 && !this.tileMap?.some((column) => column[this.maxRow])) {
			this.maxRow--;
			count++;
		}
		if (count > 0) GameApp.eventManager.emit("falldown", count);
	}

	/** The board makes some tries by itself. */
	tryAITouchStart(): void {
		slideByChance(this);
	}

	tryRightMove(x: number, y: number, tile: Tile): void {
		slide(this, x, y, tile, SlideDirection.Right);
	}

	tryLeftMove(x: number, y: number, tile: Tile): void {
		slide(this, x, y, tile, SlideDirection.Left);
	}

	tryUpMove(x: number, y: number, tile: Tile): void {
		slide(this, x, y, tile, SlideDirection.Up);
	}

	tryDownMove(x: number, y: number, tile: Tile): void {
		slide(this, x, y, tile, SlideDirection.Down);
	}

	// ---- cells

	getType(x: number | Coordinate, y = 0): TileType | null | undefined {
		return typeof x === "number" ? this.typeMap?.[x]?.[y] : this.typeMap?.[x.x]?.[x.y];
	}

	getTile(x: number | Coordinate, y = 0): Tile | null | undefined {
		return typeof x === "number" ? this.tileMap?.[x]?.[y] : this.tileMap?.[x.x]?.[x.y];
	}

	setType(...cell: Content<TileType>): void {
		write(this.typeMap, cell);
	}

	setTile(...cell: Content<Tile>): void {
		write(this.tileMap, cell);
	}

	/** Puts a tile with its kind on a cell. */
	private put(coord: Coordinate, type: TileType | null, tile: Tile | null): void {
		this.setType(coord, type);
		this.setTile(coord, tile);
		tile?.setCoord(coord);
		this.showSelected();
	}
}
