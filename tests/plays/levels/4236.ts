import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "10");

export const lost = (play: Play) => give(play, "1", "2", "9");

export const lostAtTheDoor = (play: Play) => give(play, "1", "10");
