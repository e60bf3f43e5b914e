import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"yanjing",
		"jiaopu",
		"rou",
		"huolongguo",
		"shengfaji",
		"ya",
		"jiandao",
		"yijia",
		"zhengua",
		"yifu",
	);
