import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "receipt", "paper", "socks", "glasses");
	await play.untilOpen();
	await play.tap("cabinet");
	await give(play, "plant", "needle", "candle");
	await play.untilOpen();
	await play.swipe("frame", "up");
	await give(play, "photo");
	await play.untilOpen();
	await play.swipe("cloth", "up");
}
