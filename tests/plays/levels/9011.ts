import type { Point } from "../../../engine";
import type { Play } from "../../support/play";
import { drag } from "../../support/touch";

/** Down between the rocks, from the water to the flower. */
const WAY: readonly Point[] = [
	{ x: 375, y: 737 },
	{ x: 505, y: 557 },
	{ x: 255, y: 407 },
	{ x: 205, y: 347 },
	{ x: 505, y: 187 },
	{ x: 375, y: 97 },
];

/** Digs a way as wide as a finger. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (const [i, to] of WAY.slice(1).entries()) drag(WAY[i], to, { steps: 12 });
	await play.until("the win", () => play.level.isDecided, 58);
}

/** Waits until the way out is closed. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.wait(60);
}
