import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// A short swipe, or one the wrong way, changes nothing.
	await play.swipe("bn4", "right");
	await play.swipe("bn4", "left");
	await play.swipe("fan", "up");
	await play.drag("xn", "bn2");
	await play.wait(0.5);
	await play.swipe("bouquet", "up");
	await give(play, "hat", "razor", "heels", "dress", "flower", "ribbon");
}
