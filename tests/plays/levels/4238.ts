import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"zuoxie",
		"youxie",
		"xianglian",
		"xiezhuang",
		"fendi",
		"shouji",
		"chanzi",
		"shitou",
		"shiyou",
		"yeguo",
		"mogu",
	);
