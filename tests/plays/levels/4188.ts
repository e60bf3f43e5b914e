import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"mhq",
		"wazi",
		"tandong",
		"shouji",
		"naizui",
		"maozi",
		"cezhi",
		"yinxiang",
		"jinlianzi",
		"anquanchui",
		"jiao",
		"paopaotang",
	);
