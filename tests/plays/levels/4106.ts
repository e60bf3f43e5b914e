import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "accordion", "drum", "books", "doughnut", "hat", "camera", "basket", "balloon");
	await play.untilOpen();
	await play.swipe("cloud", "left");
	await give(play, "moon");
	await play.untilOpen();
	await play.swipe("boy", "up");
	await give(play, "cake");
}
