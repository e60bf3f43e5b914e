import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zt", "yg", "sf", "zz", "ys", "dd");
	await play.swipe("chezhao", "up");
	await give(play, "hc", "bx");
	await play.tapInTurn("bingxiang");
	await give(play, "qt", "db", "dfc", "m");
}

export const lost = (play: Play) => give(play, "zt", "m");
