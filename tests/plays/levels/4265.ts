import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"fancai",
		"jiu",
		"tang",
		"jiaodai",
		"niao",
		"zhizhuwang",
		"laoshu",
		"saozhou",
		"qiqiu",
		"bianzi",
	);
