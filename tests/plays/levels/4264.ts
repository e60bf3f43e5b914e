import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "guantou", "zhen", "xiezi", "huaibiao");
	await play.untilOpen();
	await play.tap("deng");
	await give(play, "juanzhi", "limao", "yijiao");
}

export const lost = (play: Play) => give(play, "zhen", "fancai");

export const lostByTheTickle = (play: Play) => give(play, "yangyangnao");
