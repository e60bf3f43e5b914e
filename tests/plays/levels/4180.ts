import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"baojian",
		"jiezhi",
		"xianglian",
		"erhuan",
		"pangxie",
		"shitou",
		"jiangbei",
		"huashi",
		"menbashou",
		"dengpao",
		"hetao",
		"shubiao",
		"erjicang",
		"shuilongtou",
		"haungjin",
	);
