import type { Point } from "../../../engine";
import type { Play } from "../../support/play";
import { drag } from "../../support/touch";

/** Down between the rocks, from the water to her. */
const WAY: readonly Point[] = [
	{ x: 375, y: 737 },
	{ x: 505, y: 557 },
	{ x: 255, y: 407 },
	{ x: 205, y: 347 },
	{ x: 505, y: 187 },
	{ x: 375, y: 97 },
];

/** Digs a way as wide as a finger, and then goes on from wherever the water stands. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const dig = (way: readonly Point[]) => {
		for (const [i, to] of way.slice(1).entries()) drag(way[i], to, { steps: 12 });
	};
	dig(WAY);
	await play.wait(3);
	while (!play.level.isDecided) {
		const drops = play
			.node("map/box")
			.children.slice(1)
			.map((drop) => drop.toWorld())
			.filter(({ y }) => y > WAY[WAY.length - 1].y);
		const lowest = Math.min(...drops.map(({ y }) => y));
		const stuck = drops.filter(({ y }) => y < lowest + 200);
		const from = stuck[Math.floor(Math.random() * stuck.length)];
		if (from) dig([from, ...WAY.filter(({ y }) => y < from.y - 20).slice(0, 2)]);
		await play.wait(0.7);
	}
}

/** Waits until the way out is closed. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.wait(60);
}
