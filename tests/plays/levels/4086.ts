import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"dianshi",
		"taideng",
		"chatou",
		"bingxiang",
		"pijiu",
		"kafei",
		"shouji",
		"qiche",
		"zhong",
		"xie",
		"diban",
		"qiang",
	);
