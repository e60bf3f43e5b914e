import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"ditan",
		"maojin",
		"shoupa",
		"chuanglian",
		"bu",
		"bin",
		"fuchen",
		"shuye",
		"zouzhe",
		"beizi",
		"jimao",
		"pifeng",
	);

export const lost = (play: Play) => give(play, "bu", "eruanshi1");

export const lostByTheTea = (play: Play) => give(play, "eruanshi2");
