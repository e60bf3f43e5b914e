import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"muyulu",
		"paopaoqiang",
		"shuiqiang",
		"tong",
		"tengman",
		"youmaojin",
		"niao",
		"pingguo",
		"yun",
		"langan",
	);

export const lost = (play: Play) => give(play, "muyulu", "youyongquan");
