import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "qianbi", "shuibei", "riceBall", "mabu", "juzi", "zhijia", "socks", "bone");
	await play.untilOpen();
	await play.swipe("chuanghu", "up");
	await play.tapInTurn("chuang");
	await give(play, "videoGame", "mirror");
	await play.untilOpen();
	await play.tap("zuoye");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "juzi");
	await play.untilOpen();
	await play.tap("zuoye");
}
