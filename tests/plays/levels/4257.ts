import type { Play } from "../../support/play";
import { give } from "../giving";

/** The fourth piece of the tunnel meets a leaking pipe. */
export const lost = (play: Play) => give(play, "badge", "safetyPin", "spoon", "yanshu");

export const won = (play: Play) =>
	give(
		play,
		"tools",
		"badge",
		"safetyPin",
		"spoon",
		"yanshu",
		"zhijiatao",
		"shougu",
		"shaozi",
		"bucket",
		"drum",
	);
