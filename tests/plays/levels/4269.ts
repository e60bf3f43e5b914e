import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4");
	await play.untilOpen();
	await play.swipe("bei_zi", "up");
	await give(play, "5", "6", "7", "8");
}
