import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"lajiao",
		"ziqian",
		"honshu",
		"shuaige",
		"jingzi",
		"shizhong",
		"shouhuan",
		"hua",
		"hulu",
		"xianhua",
	);

export const lost = (play: Play) => give(play, "jingzi", "szj");

export const lostByTheLight = (play: Play) => give(play, "zhiqian");
