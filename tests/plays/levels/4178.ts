import type { Play } from "../../support/play";
import { give } from "../giving";

const GIFTS = ["umbrella", "bucket", "sun", "garlic", "mirror", "clock", "firecracker", "homework", "bear"];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("leaf", "left");
	await give(play, ...GIFTS, "broccoli");
}

/** Both traps lose, whoever gets them; a gift for the zombie goes back. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("sun", "js");
	await play.drag("game", "nz");
	await play.outcome();
	await play.again();
	await play.untilOpen();
	await play.drag("pick", "js");
}
