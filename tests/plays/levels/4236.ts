import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4");
	await play.untilOpen();
	await play.swipe("chouti", "down");
	// Her meal stands on the table.
	await play.drag("Touch/5", "can_zhuo");
	await give(play, "6", "7", "8");
	// She sits in the window.
	await play.drag("Touch/9", "nv1");
	await give(play, "10");
}

export const lost = (play: Play) => give(play, "1", "2", "9");

/** She wants to go down, and not to be tied up: the rope is hers when all is ready. */
export async function lostAfterTyingHer(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/9", "nv1");
	await give(play, "1", "10");
}

export const lostAtTheDoor = (play: Play) => give(play, "1", "10");
