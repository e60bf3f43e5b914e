import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "haiyangqiu", "youyongquan", "mianzhao", "bi");
	// Whoever steps aside before it comes hasn't got away from it yet.
	await play.wait(2);
	await play.swipe("nv", "left");
	await play.until("the monster", () => play.node("MoveNv").active);
	await play.swipe("MoveNv", "left");
	await give(play, "suliaodai", "shuiping", "shuilongtou", "hetun", "jiushengyi");
}

export const lost = (play: Play) => give(play, "haiyangqiu", "wazi");

/** She stays where the monster comes. */
export const lostByWaiting = (play: Play) => give(play, "bi");
