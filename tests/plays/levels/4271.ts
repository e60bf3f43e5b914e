import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"bianzi",
		"huluobo",
		"chashui",
		"siliao",
		"shanzi",
		"renshen",
		"muma",
		"hua",
		"shouju",
		"hongshu",
	);

export const lost = (play: Play) => give(play, "huluobo", "aicao");

/** Not before the rider does the running. */
export const lostByThePotato = (play: Play) => give(play, "hua", "hongshu");

export const lostByTheFight = (play: Play) => give(play, "shoutao");
