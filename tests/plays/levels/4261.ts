import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("guizi", "chuanghu");
	for (const cut of ["mantou", "chuanghu", "huaping"]) {
		await play.untilOpen();
		await play.drag(play.has("Touch/jiandao") ? "Touch/jiandao" : "Lying/jiandao", cut);
	}
	await give(play, "ditan", "maojin", "shoupa", "chuanglian", "bu", "bin");
	await give(play, "fuchen", "shuye", "zouzhe", "beizi", "jimao", "pifeng");
}

export const lost = (play: Play) => give(play, "zouzhe", "eruanshi1");

/** The second stone lies there only once the towel is gone. */
export const lostInTheBasin = (play: Play) => give(play, "maojin", "eruanshi2");
