import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"megaphone",
		"huluobo",
		"chashui",
		"siliao",
		"shanzi",
		"biceps",
		"muma",
		"hua",
		"shoe",
		"hongshu",
	);

export const lost = (play: Play) => give(play, "huluobo", "bed");

/** Not before the rider does the running. */
export const lostByThePotato = (play: Play) => give(play, "hua", "hongshu");

export const lostByTheFight = (play: Play) => give(play, "shoutao");
