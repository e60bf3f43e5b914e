import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "denglong", "yifu");
	await play.untilOpen();
	await play.drag("jiandao", "nv");
	await give(play, "toufa", "shenzi", "gongfu", "pashanhu", "yang", "goulian", "she", "shuzhi");
}

export const lost = (play: Play) => give(play, "yang", "chuanglian");
