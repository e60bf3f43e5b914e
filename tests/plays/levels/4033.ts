import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"dian_xian_gan_2",
		"sheng_zi_1",
		"ku_cha",
		"liang_yi_sheng",
		"she",
		"si_wa",
		"tal_mor",
		"tie_gun",
		"shu_zhi",
		"pibian",
	);

export const lost = (play: Play) => give(play, "she", "chuang_lian");
