import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"chatou",
		"kongtiao",
		"zhong",
		"kaiguan",
		"men",
		"paizi",
		"fancai",
		"zouzhe",
		"zhenhuan",
		"yingxiang",
	);

export const lost = (play: Play) => give(play, "chatou", "yanzhao");
