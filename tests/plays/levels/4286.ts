import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"huanggua",
		"xianglu",
		"xie",
		"dao",
		"shou",
		"tou",
		"beizi",
		"yan",
		"qitou",
		"gebo",
		"guatou",
		"anshou",
		"naicha",
		"paizi2",
	);
