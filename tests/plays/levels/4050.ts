import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fangchanzheng", "jiandao");
	await play.tapInTurn("mao", "lajitong", "zhuozi", "nanzi", "ppkoudai");
	await give(play, "ppshuiyi", "yinger", "nanziqinsheng", "zuoxiachuizi", "shexiangji");
}

export const lost = (play: Play) => give(play, "yinger", "nvshuiyi");
