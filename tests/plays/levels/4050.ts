import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fangchanzheng", "jiandao");
	await play.tapInTurn("mao", "lajitong");
	await give(play, "zhuozi");
	await play.tapInTurn("ppkoudai");
	await give(play, "nanzi", "ppshuiyi", "yinger");
	await play.untilOpen();
	await play.drag("Touch/nanziqinsheng", "waipo");
	await give(play, "zuoxiachuizi", "shexiangji");
}

export const lost = (play: Play) => give(play, "zhuozi", "nvshuiyi");
