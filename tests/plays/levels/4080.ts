import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("yueliang", "up");
	await give(play, "yu");
	await play.untilOpen();
	await play.swipe("yun", "left");
	await give(play, "gutou", "maoxian", "hua");
	await play.untilOpen();
	await play.swipe("chuanglian", "right");
}
