import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"langan",
		"lingpai",
		"fazan",
		"chanzi",
		"yanshu",
		"zhijiatao",
		"shougu",
		"shaozi",
		"kongwan",
		"dengzi",
	);
