import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fangchanzheng", "jiandao");
	await play.untilOpen();
	await play.tap("mao");
	await give(
		play,
		"lajitong",
		"zhuozi",
		"nanzi",
		"ppkoudai",
		"ppshuiyi",
		"yinger",
		"nanziqinsheng",
		"zuoxiachuizi",
		"shexiangji",
	);
}

export const lost = (play: Play) => give(play, "zhuozi", "nvshuiyi");
