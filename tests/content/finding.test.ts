import { describe, expect, test } from "vitest";
import type { LevelBuilder } from "../../content/level";
import { ABOVE_STRIP } from "../../content/scene/propStrip";
import { holds, instantiate, type Node, type Rect, Skeleton } from "../../engine";
import { faceOf } from "../../game/scripts/toolkit/worthSeeing";

const levels = import.meta.glob<{ default: LevelBuilder }>("../../content/levels/Level{1,5}*.ts");

/** What every phone shows between the panel's bars, from the middle of the screen. */
const OPEN: Rect = { x: -375, y: -537, width: 750, height: 1084 };

/** Face and hair of a person who may lean out of his box. */
function headOn(person: Node): Rect {
	const { x, y, width, height } = faceOf(person) ?? { x: 0, y: 0, width: 0, height: 0 };
	return { x: x - 0.3 * width, y, width: 1.6 * width, height: 1.7 * height };
}

/** How much of a thing lies beneath the ones that were drawn after it, by their boxes, which are a little too large. */
function covered(thing: Node, later: readonly Node[]): number {
	const own = thing.worldBox();
	let most = 0;
	for (const box of later.flatMap((one) => [one.worldBox(), headOn(one)])) {
		const width =
			Math.min(own.x + own.width, box.x + box.width * 0.85) - Math.max(own.x, box.x + box.width * 0.15);
		const height =
			Math.min(own.y + own.height, box.y + box.height * 0.9) - Math.max(own.y, box.y + box.height * 0.1);
		if (width > 0 && height > 0) most = Math.max(most, (width * height) / (own.width * own.height));
	}
	return most;
}

describe("a picture in which things are hidden", async () => {
	const scenes: [string, Node, Node, Rect][] = [];
	for (const [path, bring] of Object.entries(levels)) {
		const name = /Level\d+/.exec(path)?.[0] ?? path;
		const root = instantiate((await bring()).default().prefabs?.[name] ?? { name });
		const map = root.find("mask/map");
		const board = map?.child("touchBoard");
		const { bottom, top } = ABOVE_STRIP;
		const open = root.find("propScrollView") ? { ...OPEN, y: bottom, height: top - bottom } : OPEN;
		if (map && board) scenes.push([name, map, board, open]);
	}

	test.each(scenes)("%s is rich, and its finds are fair", (_name, map, board, open) => {
		const things = map.children.filter((node) => node !== board);
		// Whoever leans has his face beside his box.
		for (const figure of things.flatMap((one) => one.get(Skeleton) ?? [])) {
			figure.play("idle", true);
			figure.advance(1);
		}
		expect(things.length + board.children.length, "things in the picture").toBeGreaterThanOrEqual(40);
		for (const spot of board.children) {
			const { x, y } = spot;
			expect(Math.min(spot.width, spot.height), `size of ${spot.name}`).toBeGreaterThanOrEqual(40);
			expect(holds(open, { x, y }), `${spot.name} at ${x}, ${y} lies under the panel`).toBe(true);
			// What has no picture of its own in the scene is seen on the board.
			const shown = things.find((node) => node.x === x && node.y === y && node.width === spot.width) ?? board;
			const later = map.children.slice(map.children.indexOf(shown) + 1).filter((node) => node !== board);
			expect(covered(spot, later), `${spot.name} covered`).toBeLessThan(0.7);
		}
		const corners = new Set(board.children.map((spot) => `${spot.x > 0} ${spot.y > 0}`));
		expect(corners.size, "corners with something to find").toBeGreaterThanOrEqual(3);
	});
});
