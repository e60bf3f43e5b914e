import type { Play } from "../../support/play";
import { give } from "../giving";

/** The fourth dig lets the water in. */
export const lost = (play: Play) => give(play, "lingpai", "fazan", "kongwan", "yanshu");

export const won = (play: Play) =>
	give(
		play,
		"kongwan",
		"lingpai",
		"fazan",
		"langan",
		"chanzi",
		"yanshu",
		"zhijiatao",
		"shougu",
		"shaozi",
		"dengzi",
	);
