import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"ludeng",
		"tieqiao",
		"xiezi",
		"wuya",
		"dianxiangan",
		"kongtiao",
		"qiuqian",
		"lvzhi",
		"laoshu",
		"paizi",
		"she",
		"shouji",
	);

export const lost = (play: Play) => give(play, "ludeng", "dianxian");

export const lostByThePotato = (play: Play) => give(play, "hongshu");

export const lostByTheWood = (play: Play) => give(play, "tieqiao", "xiezi", "mubang");
