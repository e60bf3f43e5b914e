import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Both have something to say, as often as they are asked.
	await play.tapInTurn("nv", "nan");
	await play.untilOpen();
	await play.tap("bian_zi_L");
	await give(play, "yanyaoshui");
	await play.untilOpen();
	await play.swipe("maoyi", "down");
	await play.untilOpen();
	await play.swipe("maoyi2", "down");
	await play.untilOpen();
	await play.swipe("shu", "up");
	await play.untilOpen();
	await play.tap("hua");
	await play.untilOpen();
	await play.swipe("shubao", "up");
	await give(play, "shijuan");
	await play.untilOpen();
	await play.swipe("lian", "right");
	await give(play, "haibao");
}
