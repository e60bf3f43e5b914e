import { Body, type Picture, ref, type Settings, Sprite } from "../../engine";
import { MapManager, PoolsManager, ResManager, Tile, TileManager } from "../../game/scripts/board";
import { MapManagerThree, TileManagerThree } from "../../game/scripts/board/three";
import { type IconName, icon } from "../kit/icons";
import { box, drawing, hang } from "../kit/shapes";
import { group, Thing, thing } from "./thing";

/** A tile board: where its middle lies, and what it is made of. */
export interface BoardScene {
	at: readonly [x: number, y: number];
	/** The size of a cell. */
	cell: number;
	/** Columns and rows; none: the board of fixed size. */
	size?: readonly [cols: number, rows: number];
	/** A picture for each kind: four, or three on the board of fixed size. */
	tiles: readonly Picture[];
	/** How the board lets tiles fall, and whether holes stay. */
	falls?: Settings<TileManager>;
	/** Whether tiles hold back what falls. */
	solid?: boolean;
}

/** The board's nodes: what holds the tiles, to stand under the map, and "managers", to stand beside "mask". */
export function board({ at, cell, size, tiles, falls, solid: isSolid = true }: BoardScene): [Thing, Thing] {
	const [a, b, c, d] = tiles;
	const container = new Thing("tileContainer").at(...at);
	const face = thing("sprite", a);
	const tile = new Thing("tile")
		.size(cell, cell)
		.holding(face)
		.with(Tile, { sprite: ref(face, Sprite) });
	const [cols, rows] = size ?? [0, 0];
	const counts = size ? { col: cols, row: rows } : {};
	const managers = group(
		"managers",
		new Thing("MapManager").with(size ? MapManager : MapManagerThree, {
			colSize: cell,
			rowSize: cell,
			...counts,
		}),
		new Thing("TileManager").with(size ? TileManager : TileManagerThree, {
			container: ref(container),
			...counts,
			...falls,
		}),
		new Thing("PoolsManager").with(PoolsManager, {
			tilePrefab: isSolid ? tile.with(Body, { friction: 0.05 }) : tile,
		}),
		new Thing("ResManager").with(ResManager, { a, b, c, d }),
	);
	return [container, managers];
}

/** The face of a tile: an icon on a ground of its own colour. */
export const tileFace = (what: IconName, ground: string, cell: number): Picture =>
	drawing(
		what,
		cell,
		cell,
		() =>
			box(1, 3, cell - 2, cell - 4, "#c98f5a", cell * 0.22) +
			box(1, 1, cell - 2, cell - 5, ground, cell * 0.22) +
			hang(icon(what, cell * 0.78), cell / 2, cell / 2 - 1),
	);

/** The usual grounds of four kinds of tile. */
export const GROUNDS = ["#ffe3e8", "#fff3b8", "#eadffb", "#dcf5d2"] as const;
