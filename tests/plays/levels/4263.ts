import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"xichenqi",
		"nan",
		"yangqipin",
		"fengshan",
		"chuwuji",
		"dahuoji",
		"nuanfengji",
		"chuifengji",
		"maojin",
		"shouji",
	);

export const lost = (play: Play) => give(play, "fengshan", "choufengji");
