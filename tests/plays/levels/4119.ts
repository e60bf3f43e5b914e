import type { Play } from "../../support/play";
import { choose } from "../choosing";

export async function won(play: Play): Promise<void> {
	for (const right of [0, 1, 2, 0]) {
		await choose(play, right);
		await play.wait(1.2);
		await play.untilOpen();
		await play.tap("clear");
	}
	await choose(play, 1);
	await play.wait(1.2);
	await play.untilOpen();
	await play.tap("door");
	await play.drag("37", "ren");
	await play.untilOpen();
	await play.tap("clear");
}

/** Whoever has not been unmasked may not be sent away. */
export async function lost(play: Play): Promise<void> {
	await choose(play, 1);
	await play.wait(1.2);
	await play.untilOpen();
	await play.tap("clear");
}
