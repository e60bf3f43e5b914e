import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// The third door must wait for its turn.
	await give(play, "sock", "smelly sock");
	await give(play, "hammer", "tea", "ticket", "smelly sock", "feather", "candle");
	await play.untilOpen();
	await play.swipe("jar", "up");
	await give(play, "wine", "scroll");
	await play.untilOpen();
	await play.swipe("daoshi", "up");
	await give(play, "mirror", "key");
}
