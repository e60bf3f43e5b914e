import type { Play } from "../../support/play";
import { give } from "../giving";

/** The fourth piece of the tunnel meets a leaking pipe. */
export const lost = (play: Play) => give(play, "lingpai", "fazan", "chanzi", "yanshu");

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
