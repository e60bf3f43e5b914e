import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tang", "shaozi", "doufu");
	await play.tapInTurn("nv", "menkou", "chuanghu");
	await give(play, "shuihu");
	await play.tapInTurn("yifu", "maozi");
	await give(play, "meihua", "cha", "xue");
}

export const lost = (play: Play) => give(play, "tang", "niubie");
