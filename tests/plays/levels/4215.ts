import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "haiyangqiu", "youyongquan", "mianzhao", "bi");
	await play.until("the monster", () => play.node("MoveNv").active);
	await play.wait(6);
	await play.swipe("MoveNv", "left");
	await give(play, "suliaodai", "shuiping", "shuilongtou", "hetun", "jiushengyi");
}

export const lost = (play: Play) => give(play, "haiyangqiu", "wazi");

/** She stays where the monster comes. */
export const lostByWaiting = (play: Play) => give(play, "bi");
