import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("zhijia");
	await play.untilOpen();
	await play.tap("lajitong");
	await give(play, "chuizi");
	await play.untilOpen();
	await play.tap("chuangdan");
	await play.untilOpen();
	await play.tap("bingxiang");
	await play.untilOpen();
	await play.swipe("ditan", "left");
	await play.untilOpen();
	await play.swipe("chuanglian", "right");
	await play.untilOpen();
	await play.swipe("chaji", "right");
	await play.untilOpen();
	await play.tap("nv");
	await play.untilOpen();
	await play.tap("guizi");
}
