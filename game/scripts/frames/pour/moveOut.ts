import type { Node, Point } from "../../../../engine";
import type { TileManager } from "../../board/TileManager";

/** Moves bodies out from behind the tiles of a board, to the nearer end of their column, one after the other. */
export function moveOut(
	{ container, tileMap }: TileManager,
	bodies: readonly Node[],
	put: (body: Node, at: Point) => void,
): void {
	if (!container) return;
	for (const column of tileMap ?? []) {
		const tiles = column.flatMap((tile) => tile?.node ?? []);
		const [lowest, highest] = [tiles[0], tiles.at(-1)];
		if (!lowest || !highest) continue;
		const half = lowest.width / 2;
		let [bottom, top] = [lowest.y - half, highest.y + half];
		const middle = (bottom + top) / 2;
		for (const body of bodies) {
			const { x, y } = container.toLocal(body.toWorld());
			if (!tiles.some((tile) => Math.abs(tile.x - x) <= half && Math.abs(tile.y - y) <= half)) continue;
			const high = body.height * body.scaleY;
			if (y < middle) bottom -= high;
			else top += high;
			const at = container.toWorld({ x, y: y < middle ? bottom + high / 2 : top - high / 2 });
			put(body, body.parent?.toLocal(at) ?? at);
		}
	}
}
