import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"kele",
		"loushao",
		"bin1",
		"bin2",
		"yifu",
		"chuang",
		"niunai",
		"youshao",
		"wenyi",
		"hua",
		"maozi",
		"xigua",
	);

export const lost = (play: Play) => give(play, "kele", "zhongyao");
