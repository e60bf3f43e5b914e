import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "dian_xian_gan_2", "sheng_zi_1", "ku_cha", "liang_yi_sheng", "she", "si_wa");
	await give(play, "tal_mor", "tie_gun", "shu_zhi");
	await play.swipe("xiangzi", "up");
	await give(play, "pibian");
}

export const lost = (play: Play) => give(play, "she", "chuang_lian");
