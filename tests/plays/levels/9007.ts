import type { Play } from "../../support/play";

/** Lets the mud out, closes its way again, and only then lets the water in. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("key3", "right", 130);
	await play.wait(9);
	await play.swipe("key3", "left", 130);
	await play.tap("lift");
	await play.swipe("key2", "left", 130);
	await play.swipe("key1", "right", 160);
}

/** Opens grandfather's gate while the mud still lies behind it. A tap does what a pull does. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("lift");
	await play.tap("key2");
}

/** Leaves the frog's gate open: the water follows the mud. */
export async function lostByWaste(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("key3", "right", 130);
	await play.wait(9);
	await play.swipe("key1", "right", 160);
}
