import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export const won = (play: Play) =>
	giveInLine(
		play,
		"",
		1,
		"qiqiu",
		"haiou",
		"hongshu",
		"luoxuanjiang",
		"siwa",
		"youyongquan",
		"chuanjiang",
		"paotui",
	);

export const lost = (play: Play) => giveInLine(play, "", 1, "qiqiu", "qigan");

export const lostByTheDoughnut = (play: Play) => giveInLine(play, "", 1, "youyongquanLose");
