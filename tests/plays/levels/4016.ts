import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("phone", "tvRect", "doorRect");
	await give(play, "shui", "ya");
	await play.untilOpen();
	await play.swipe("window", "right");
	await give(play, "suan");
	await give(play, "siwa");
	await play.untilOpen();
	await play.tap("yinXiangRect");
	await play.untilOpen();
	await play.swipe("bao", "up");
	await play.wait(1);
	await give(play, "zhi");
}
