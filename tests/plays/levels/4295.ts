import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"badge",
		"mojing",
		"necktie",
		"lian",
		"mama",
		"xie",
		"briefcase",
		"wuzi",
		"yawningFace",
		"hotDrink",
		"oilDrum",
		"hourglass",
	);
