import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "liang_yi_sheng"); // There is still something on it.
	await give(
		play,
		"dian_xian_gan_2",
		"sheng_zi_1",
		"ku_cha",
		"she",
		"si_wa",
		"tal_mor",
		"tie_gun",
		"shu_zhi",
	);
	await play.swipe("ljt", "up");
	await give(play, "pibian", "liang_yi_sheng");
}

export const lost = (play: Play) => give(play, "chuang_lian");
