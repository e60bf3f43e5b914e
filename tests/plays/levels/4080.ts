import type { Play } from "../../support/play";
import { give } from "../giving";

/** In another order than that of the song, too. */
export async function won(play: Play): Promise<void> {
	await give(play, "hua");
	await play.untilOpen();
	await play.swipe("shan", "down");
	await play.untilOpen();
	await play.swipe("yun", "right");
	await give(play, "zhi_nan_zhen");
	await play.tapInTurn("yun1");
	await play.untilOpen();
	await play.swipe("chuan", "left");
	await give(play, "bi");
}
