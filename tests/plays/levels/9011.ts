import type { Play } from "../../support/play";
import { drag } from "../../support/touch";

/** Clears all the sand away, stroke by stroke from the top. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (let y = 740; y > 80; y -= 25) {
		drag({ x: 110, y }, { x: 620, y }, { steps: 20 });
		await play.wait(0.5);
	}
	await play.wait(30);
}

/** Waits until the way out is closed. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.wait(60);
}
