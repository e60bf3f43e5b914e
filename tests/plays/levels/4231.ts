import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "11", "baibu", "12", "13");

export const lost = (play: Play) => give(play, "3", "12");

export const lostAtTheDoor = (play: Play) => give(play, "1", "13");
