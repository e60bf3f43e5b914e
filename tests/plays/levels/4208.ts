import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "bacon", "milk", "strawberry", "luyinji", "fries", "dumpling", "drumstick", "cup");

/** He isn't asleep yet. */
export const lostByCrunching = (play: Play) => give(play, "bacon", "fries");

export const lostBySmell = (play: Play) => give(play, "luyinji", "cheese");
