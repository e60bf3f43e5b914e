import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"yanjing",
		"jiaopu",
		"rou",
		"watermelon",
		"zi",
		"plant",
		"corn",
		"jiandao",
		"yijia",
		"garlic",
		"yifu",
	);
