import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "shi_juan", "zuo_ye_ben", "bu_xi_ban");
	await play.untilOpen();
	await play.tap("shu_bao");
	await give(play, "zao_du", "xie_zi", "yue_qi", "boss");
	await play.untilOpen();
	await play.swipe("shi_zhong", "up");
	await give(play, "wen_jian", "shou_ji", "jiu");
	await play.untilOpen();
	await play.drag("baba", "boy");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "shi_juan", "zuo_ye_ben");
	await play.untilOpen();
	await play.drag("boy", "baba");
}
