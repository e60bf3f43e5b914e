import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("zhijia", "lajitong");
	await give(play, "chuizi");
	await play.tapInTurn("chuangdan", "bingxiang");
	await play.untilOpen();
	await play.swipe("ditan", "left");
	await play.untilOpen();
	await play.swipe("lianzi", "right");
	await play.tapInTurn("chuanglian");
	await play.untilOpen();
	await play.swipe("chaji", "right");
	await play.tapInTurn("glass", "guizi");
}
