import { distance, Node, type Point, Sprite, tween } from "../../../../engine";
import type { TileManager } from "../../board/TileManager";

/** So many tiles make the heart; it is so large, and its middle lies so high in the scene. */
const [TILES, SIZE, MIDDLE] = [16, 12.5, 250];
/** Seconds that a tile flies, and between two of them. */
const [FLIGHT, APART] = [0.5, 0.03];
/** Points from which the outline is measured. */
const FINE = 200;

/** Places that lie equally far apart on the outline of a heart. */
function heart(count: number): Point[] {
	const outline = Array.from({ length: FINE }, (_, i) => {
		const turn = (2 * Math.PI * i) / FINE;
		const up = 13 * Math.cos(turn) - 5 * Math.cos(2 * turn) - 2 * Math.cos(3 * turn) - Math.cos(4 * turn);
		return { x: SIZE * 16 * Math.sin(turn) ** 3, y: SIZE * up };
	});
	const ways = outline.map((point, i) => distance(point, outline[(i + 1) % FINE]));
	const apart = ways.reduce((sum, way) => sum + way) / count;
	let gone = 0;
	return outline.filter((_, i) => {
		const isNext = Math.floor(gone / apart) !== Math.floor((gone - (ways[i - 1] ?? apart)) / apart);
		gone += ways[i];
		return isNext;
	});
}

/** A board that is no longer needed leaves a heart of its tiles where it has been. */
export function flyAsHeart({ container, tileMap }: TileManager): void {
	const left = (tileMap ?? []).flat().flatMap((tile) => tile ?? []);
	if (!container || !left.length) return;
	const places = heart(TILES);
	for (const [i, { x, y }] of places.entries()) {
		const from = left[Math.floor((i * left.length) / places.length)];
		const flying = new Node("flying");
		flying.add(Sprite).picture = from.sprite?.picture ?? null;
		flying.position = from.node.position;
		container.addChild(flying);
		tween(flying)
			.wait(i * APART)
			.to(FLIGHT, { x, y: MIDDLE + y - container.y })
			.start();
	}
}
