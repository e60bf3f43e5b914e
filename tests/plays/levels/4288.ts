import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"zhituan1",
		"zhituan2",
		"zhijin",
		"shachong",
		"xiangshui",
		"yifu",
		"sai",
		"siwa",
		"lajitong",
		"shuye",
	);
