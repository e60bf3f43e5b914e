import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("nv", "down");
	await give(play, "erji");
	await play.tapInTurn("bao");
	await give(play, "shuibei", "jiafa");
	await play.tapInTurn("koudai");
	await give(play, "jiaodai", "lajidai", "lingdai");
	await play.untilOpen();
	await play.tap("ping");
	await give(play, "xiangshui");
}

export const lost = (play: Play) => give(play, "jiafa", "hanbao");

export const lostByThePlunger = (play: Play) => give(play, "matongsai");
