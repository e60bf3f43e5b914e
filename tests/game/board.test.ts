import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { board as boardScene } from "../../content/scene/board";
import { Thing } from "../../content/scene/thing";
import { Body, engine, instantiate, type Node, type Point } from "../../engine";
import { GameApp } from "../../game/scripts";
import {
	Combination,
	CombinationType,
	Coord,
	type Coordinate,
	GameUtil,
	MapManager,
	SlideDirection,
	TileManager,
	type TypeMap,
} from "../../game/scripts/board";
import { TileManagerThree } from "../../game/scripts/board/three";
import { moveOut } from "../../game/scripts/frames/pour/moveOut";
import { frames, freshScene, put, seconds } from "../engine/stage";

freshScene();

const faces = ["a", "b", "c", "d"].map((name) => ({ name, width: 60, height: 60 }));

/** A board drawn as rows, the top one first; "." is an empty cell. */
function map(...rows: string[]): TypeMap {
	const upwards = [...rows].reverse();
	return Array.from(upwards[0], (_, x) =>
		upwards.map((row) => (row[x] === "." ? null : "ABCD".indexOf(row[x]) + 1)),
	);
}
/** Whether the player can still do something. */
const hasMove = (...board: Parameters<typeof GameUtil.moves>) => !GameUtil.moves(...board).next().done;

const drawn = (types: TypeMap) =>
	Array.from(types[0], (_, y) =>
		types.map((column) => (column[y] ? "ABCD"[column[y] - 1] : ".")).join(""),
	).reverse();
const cells = (coords: readonly Coordinate[]) => coords.map(String).sort();

describe("the rules of the board", () => {
	test("an opening board holds no run, with four kinds and with three", () => {
		for (const types of [
			[1, 2, 3, 4],
			[1, 2, 3],
		])
			for (let i = 0; i < 50; i++)
				expect(GameUtil.getCombinations(GameUtil.getInitTypeMap(8, 11, types), 8, 11)).toEqual([]);
	});

	test.each([
		[[0, 0], [10, 10], SlideDirection.Right],
		[[0, 0], [-10, 10], SlideDirection.Left],
		[[0, 0], [3, -5], SlideDirection.Down],
		[[0, 0], [0, 0], SlideDirection.Left],
	])("a slide from %j to %j leads %i", ([x, y], [toX, toY], way) => {
		expect(GameUtil.getSlidDirection({ x, y }, { x: toX, y: toY })).toBe(way);
	});

	test.each([
		["four at the end of a row", ["BAAAA"], 4, CombinationType.Horizontal],
		["a corner", ["AB.", "AB.", "AAA"], 5, CombinationType.LShape],
		["a stem beneath the middle", ["AAA", "BA.", "BA."], 5, CombinationType.TShape],
		["a cross", ["BAB", "AAA", "BAB"], 5, CombinationType.Cross],
	])("%s is one run", (_name, rows, length, type) => {
		const found = GameUtil.getCombinations(map(...rows), rows.length, rows[0].length);
		expect(found).toHaveLength(1);
		expect(found[0].coords).toHaveLength(length);
		expect(found[0].type).toBe(type);
	});

	test("empty cells make no run, and a column that crosses two rows joins the lower one", () => {
		expect(GameUtil.getCombinations(map("AA.AA", "....."), 2, 5)).toEqual([]);
		const found = GameUtil.getCombinations(map("AAA", "BAC", "AAA"), 3, 3);
		expect(found.map(({ coords }) => coords.length)).toEqual([5, 3]);
		expect(found[0]).toBeInstanceOf(Combination);
		expect(String(found[0].commonCoord)).toBe("(x:1, y:0)");
	});

	test("empty cells can look like a move, but the player has one only where two tiles change places", () => {
		const stuck = map("..A.", "ABBA");
		expect(GameUtil.hasValidCombo(map("AB.B", "...."), 2, 4)).toBe(true);
		expect(hasMove(stuck, 2, 4)).toBe(false);
		expect(hasMove(map("ABAA"), 1, 4)).toBe(true);
		expect(hasMove(map("A.AA"), 1, 4)).toBe(false);
	});
});

describe("a board in play", () => {
	let root: Node;
	let board: TileManager;

	/** Lays a board with these tiles. */
	function lay(rows: string[], falls: Parameters<typeof boardScene>[0]["falls"] = {}): void {
		const [container, managers] = boardScene({
			at: [375, 667],
			cell: 60,
			size: [rows[0].length, rows.length],
			tiles: faces,
			falls,
		});
		root = instantiate(new Thing("level").holding(container, managers));
		engine.scene.addChild(root);
		frames(1);
		const draws = vi.spyOn(GameUtil, "getInitTypeMap").mockReturnValue(map(...rows));
		root.find("managers/MapManager")?.get(MapManager)?.init();
		TileManager.init();
		draws.mockRestore();
		board = TileManager.instance as TileManager;
		frames(10);
	}
	const shown = () => drawn(board.typeMap ?? []);
	const at = (x: number, y: number): Point => board.getTile(x, y)?.node.toWorld() ?? { x: 0, y: 0 };
	/** The cells whose tiles stand out. */
	const standOut = () =>
		(board.tileMap ?? [])
			.flat()
			.filter((tile) => (tile?.sprite?.node.scaleX ?? 1) > 1)
			.map((tile) => `${tile?.coord}`);
	const effects: string[] = [];

	beforeEach(() => {
		effects.length = 0;
		vi.spyOn(GameApp.audioManager, "playEffect").mockImplementation((name) => {
			effects.push(name);
		});
	});
	afterEach(() => root.destroy());

	test("a swap that makes no run is undone; one that makes a run clears it", () => {
		lay(["ABCD", "CDBA", "AABA"]);
		board.tryExchange(Coord(0, 2), Coord(1, 2));
		seconds(0.05);
		expect(shown()[0]).toBe("BACD");
		seconds(0.3);
		expect(shown()[0]).toBe("ABCD");
		expect(at(0, 2)).toEqual({ x: 285, y: 727 });
		expect(effects).toEqual([]);
		board.tryExchange(Coord(2, 0), Coord(3, 0));
		seconds(0.3);
		expect(effects).toEqual([]);
		seconds(0.2);
		expect(effects).toEqual(["eliminate"]);
		expect(shown()).toEqual(["ABCD", "CDBA", "...B"]);
	});

	test("a tap selects, a tap on a neighbour swaps, a slide off the board does nothing", () => {
		lay(["ABCD", "CDBA", "AABA"]);
		const tried = vi.spyOn(board, "tryExchange");
		for (const [x, y] of [
			[2, 1],
			[0, 0],
			[0, 0],
		]) {
			board.onTileTouchStart(Coord(x, y), at(x, y));
			board.onTileTouchEnd();
			expect(standOut()).toEqual([`${Coord(x, y)}`]);
		}
		expect(tried).not.toHaveBeenCalled();
		board.onTileTouchCancel(Coord(0, 0), { x: 0, y: 0 });
		board.onTileTouchStart(Coord(0, 0), at(0, 0));
		board.onTileTouchCancel(Coord(0, 0), { x: at(0, 0).x - 50, y: at(0, 0).y - 50 });
		expect(tried).not.toHaveBeenCalled();
		board.onTileTouchStart(Coord(1, 0), at(1, 0));
		expect(cells(tried.mock.calls[0].slice(0, 2) as Coordinate[])).toEqual(["(x:0, y:0)", "(x:1, y:0)"]);
		expect(standOut()).toEqual([]);
	});

	test("a pressed tile that vanishes leaves nothing of its touch: the next slide goes where the finger does", () => {
		lay(["ABCD", "CDBA", "AABA"]);
		const tried = vi.spyOn(board, "tryExchange");
		const gone = at(1, 1);
		board.onTileTouchStart(Coord(1, 1), gone);
		board.eliminateTile(Coord(1, 1));
		const from = at(2, 1);
		board.onTileTouchStart(Coord(2, 1), from);
		board.onTileTouchCancel(Coord(2, 1), { x: from.x, y: from.y + 50 });
		expect(tried.mock.calls.map(([a, b]) => `${a} ${b}`)).toEqual(["(x:2, y:1) (x:2, y:2)"]);
	});

	test.each([
		["tryRightMove", "(x:1, y:1) (x:2, y:1)"],
		["tryLeftMove", "(x:1, y:1) (x:0, y:1)"],
		["tryUpMove", "(x:1, y:1) (x:1, y:2)"],
		["tryDownMove", undefined],
	] as const)("%s slides a tile to a neighbour, if there is one", (name, expected) => {
		lay(["ABCD", "CDBA", "AABA"]);
		board.setTile(1, 0, null);
		board.setType(Coord(1, 0), null);
		expect(shown()[2]).toBe("A.BA");
		const tried = vi.spyOn(board, "tryExchange");
		board[name](1, 1, board.getTile(1, 1)!);
		expect(tried.mock.calls.map(([a, b]) => `${a} ${b}`)[0]).toBe(expected);
	});

	test("tiles without a move become others that have one, and the ways between them stay open", () => {
		lay(["DCDCD", "AABA."]);
		board.tryExchange(Coord(2, 0), Coord(3, 0));
		seconds(0.5);
		expect(shown()).toEqual(["DCDCD", "...B."]);
		expect(GameUtil.hasValidCombo(board.typeMap ?? [], 2, 5)).toBe(true);
		seconds(0.5);
		expect(shown().map((row) => row.replace(/[A-D]/g, "x"))).toEqual(["xxxxx", "...x."]);
		expect(hasMove(board.typeMap ?? [], 2, 5)).toBe(true);
	});

	test.each([
		["with its holes filled", {}, ["D...C", "..B.."], ["xxxxx", "xxxxx"]],
		["but not where a stone has sunk", { isFallDown: true }, [".....", "..CDC"], ["..xxx", "..xxx"]],
		[
			"but not where somebody stands who has sunk with its rows",
			{ isFallDown: true, isContainUp: true },
			[".....", "....D", "C.C.C"],
			[".....", "xxxxx", "xxxxx"],
		],
		["unless nothing is left of it", {}, ["....."], ["....."]],
	])("a board whose tiles can make no move is laid anew whole, %s", (_how, falls, rows, expected) => {
		lay(rows, falls);
		const stone = put("stone");
		stone.y = 780;
		if ("isFallDown" in falls && !("isContainUp" in falls)) board.shitou1 = stone;
		board.shitouPositionYList.set(1, 900);
		const emptied = vi.fn();
		board.judgeEliminateRow();
		GameApp.eventManager.on("falldown", emptied, board);
		board.keepCheckingUntilNoMoreCombiantion();
		seconds(1);
		expect(shown().map((row) => row.replace(/[A-D]/g, "x"))).toEqual(expected);
		expect(emptied).not.toHaveBeenCalled();
		expect(stone.y).toBe(780);
		GameApp.eventManager.remove("falldown");
	});

	test("where so little is left beneath the stones that nothing can be done, they rise again, but not one that is falling out", () => {
		lay([".....", ".....", "..D.."], { isFallDown: true });
		const [fallen, sunk] = [put("fallen"), put("sunk")];
		[board.shitou1, board.shitou2] = [fallen, sunk];
		[fallen.y, sunk.y] = [900, 780];
		for (const stone of [1, 2]) board.shitouPositionYList.set(stone, 900);
		board.col = 4;
		board.judgeTile(fallen.y, 900, fallen, 0, 1);
		seconds(0.25);
		expect(fallen.y).toBeGreaterThan(-855);
		board.keepCheckingUntilNoMoreCombiantion();
		seconds(1);
		expect(shown().map((row) => row.slice(0, 4).replace(/[A-D]/g, "x"))).toEqual(["..xx", "..xx", "..xx"]);
		expect([fallen.y, sunk.y]).toEqual([-855, 900]);
	});

	test("a move that lies below the player's reach doesn't keep a board", () => {
		const rows = ["DCDCD", "AABDA", "BBCAA", "ADBBC"];
		const isKept = (y: number) => {
			lay(rows, {});
			if (board.container) board.container.y = y;
			board.keepCheckingUntilNoMoreCombiantion();
			return shown().join() === rows.join();
		};
		expect(isKept(-700)).toBe(false);
		root.destroy();
		expect(isKept(600)).toBe(true);
	});

	test("a stone sinks by the rows that are empty beneath it, and stays down when the board is full again", () => {
		const stone = put("stone");
		stone.y = 900;
		lay(["....", "....", "CDCC"], { isFallDown: true });
		board.shitou1 = stone;
		board.shitouPositionYList.set(1, 900);
		board.falldown();
		seconds(1);
		expect(stone.y).toBe(780);
		lay(["ABCD", "CDBA", "BABA"], { isFallDown: true });
		board.judgeTile(stone.y, 900, stone, 0, 1);
		seconds(1);
		expect(stone.y).toBe(780);
	});

	test("what lies behind new tiles comes out at the nearer end of its column, one above the other", () => {
		lay(["ABCD", "CDBA", "BABA", "DC.B"]);
		const bodies = [at(0, 3), at(0, 3), at(0, 0), { x: at(2, 1).x, y: at(0, 0).y }].map((place) => {
			const body = put("ball", engine.scene, 20, 20);
			body.position = body.parent?.toLocal(place) ?? place;
			return body;
		});
		const free = bodies[3].position;
		moveOut(board, bodies, (body, place) => {
			body.position = place;
		});
		const [top, bottom] = [at(0, 3).y + 30, at(0, 0).y - 30];
		expect(bodies.slice(0, 3).map((body) => body.toWorld().y)).toEqual([top + 10, top + 30, bottom - 10]);
		expect(bodies[3].position).toEqual(free);
	});

	test("a swap in vain at the wrong moment keeps no board without a move", () => {
		lay(["BCDBB", "AADA."]);
		board.tryExchange(Coord(2, 0), Coord(3, 0));
		seconds(0.55);
		board.tryExchange(Coord(0, 1), Coord(1, 1));
		seconds(2);
		expect(hasMove(board.typeMap ?? [], 2, 5), shown().join("/")).toBe(true);
	});

	test("tiles fall where they do, and the level hears of each emptied row once", () => {
		const heard: number[] = [];
		const owner = {};
		GameApp.eventManager.on("falldown", (rows: number) => heard.push(rows), owner);
		lay(["ABC", "CDA", "BCB", "AAD", "DDA"], { isFallDown: true, isContainUp: true });
		board.tryExchange(Coord(2, 0), Coord(2, 1));
		seconds(3);
		GameApp.eventManager.remove("falldown");
		expect(heard[0]).toBe(2);
		expect(shown().slice(0, 2)).toEqual(["...", "..."]);
		for (let x = 0; x < 3; x++)
			for (let y = 0; y < 3; y++)
				if (board.getTile(x, y)) expect(at(x, y)).toEqual({ x: 315 + 60 * x, y: 547 + 60 * y });
	});

	test("a tile that is swapped in its fall arrives where it was swapped to", () => {
		lay(["ABBA", "....", "....", "CDCC"], { isFallDown: true });
		board.falldown();
		seconds(0.05);
		board.exchangeTiles(Coord(0, 1), Coord(1, 1));
		seconds(1);
		expect(shown()).toEqual(["....", "....", "BABA", "CDCC"]);
		expect([at(0, 1), at(1, 1)]).toEqual([
			{ x: 285, y: 637 },
			{ x: 345, y: 637 },
		]);
	});

	test("an attempt that is under way when the board goes ends with it", () => {
		lay(["ABCD", "CDBA", "AABA"]);
		board.tryExchange(Coord(2, 0), Coord(3, 0));
		frames(2);
		root.destroy();
		seconds(1);
		expect(effects).toEqual([]);
	});

	test("tiles hold back what falls", () => {
		lay(["ABCD", "CDBA", "AABA"]);
		expect(board.getTile(0, 0)?.node.get(Body)).toMatchObject({ free: false });
	});

	test("the board of fixed size has 11 by 8 cells of three kinds", () => {
		const [container, managers] = boardScene({ at: [375, 667], cell: 60, tiles: faces });
		root = instantiate(new Thing("level").holding(container, managers));
		engine.scene.addChild(root);
		frames(1);
		root.find("managers/MapManager")?.get(MapManager)?.init();
		TileManager.init();
		board = TileManager.instance as TileManager;
		expect(board).toBeInstanceOf(TileManagerThree);
		expect(MapManager.getPos(10, 7)).toEqual({ x: 300, y: 210 });
		expect(shown().map((row) => row.length)).toEqual(Array(8).fill(11));
		expect(shown().join("")).not.toContain("D");
	});
});
