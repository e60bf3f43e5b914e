import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "qunzi", "jiafa", "tanzi", "yanjing", "guaizhang", "lanzi", "chuangdan");
	await play.tapInTurn("chuang", "hezhao", "qiuxie", "shouji");
	await give(play, "bingqilin");
	await play.tapInTurn("at men");
}

export async function lost(play: Play): Promise<void> {
	await play.tapInTurn("chuang");
	await give(play, "chuangdan");
	await play.tapInTurn("at men");
}
