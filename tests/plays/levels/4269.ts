import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3");
	await play.untilOpen();
	await play.swipe("nv4", "left");
	await play.wait(0.6);
	await give(play, "5", "6", "7", "8", "4");
}
