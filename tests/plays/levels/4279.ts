import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"xie",
		"daqi",
		"nai",
		"lanqiu",
		"chuang",
		"gongji",
		"guapi",
		"books",
		"giraffe",
		"beads",
		"nan",
		"ruler",
	);
