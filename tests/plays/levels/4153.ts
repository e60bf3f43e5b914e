import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"yanjing",
		"jiaopu",
		"rou",
		"huolongguo",
		"zi",
		"shengfaji",
		"ya",
		"jiandao",
		"yijia",
		"garlic",
		"yifu",
	);
