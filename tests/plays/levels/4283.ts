import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "linyu", "chuifeng", "redekuai");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "huoji", "radio", "shui", "shenyou", "muchai", "penhuo", "meigui", "deng", "shuihu");
}
