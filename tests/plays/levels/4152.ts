import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// The dog gets its bone later.
	await give(play, "bone", "laser", "shoe", "glasses");
	await play.untilOpen();
	await play.swipe("brick", "right");
	await give(play, "key", "bone", "pencil", "memo", "ball", "headphone", "soap");
	await play.untilOpen();
	await play.tap("chicken");
}
