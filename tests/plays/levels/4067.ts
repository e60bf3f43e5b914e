import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "shi_juan", "zuo_ye_ben", "bu_xi_ban");
	await play.untilOpen();
	await play.tap("shu_bao");
	await give(play, "zao_du", "xie_zi", "yue_qi", "boss");
	await play.untilOpen();
	await play.swipe("shi_zhong", "up");
	await give(play, "wen_jian", "shou_ji", "jiu", "huan");
}

export const lost = (play: Play) => give(play, "shi_juan", "zuo_ye_ben", "huan");
