import type { Play } from "../../support/play";

/** Lets the hot soup out, closes its way again, unlocks the shelf, and only then lets the water in. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("key3");
	await play.wait(9);
	await play.tap("key3");
	await play.tap("key5");
	await play.wait(1.2);
	await play.tap("key4");
	await play.tap("key2");
	await play.wait(1);
	await play.tap("key1");
}

/** Opens the old man's way while the soup still lies there. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("key5");
	await play.wait(1.2);
	await play.tap("key4");
	await play.tap("key2");
}
