import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"chuizi",
		"zhuan",
		"hua",
		"gaodian",
		"huanggua",
		"lazhu",
		"niao",
		"laba",
		"yuxi",
		"meihua",
		"xiangn",
	);
