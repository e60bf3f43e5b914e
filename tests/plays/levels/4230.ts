import type { Play } from "../../support/play";
import { give } from "../giving";

const SPOTS = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12"];

export const won = (play: Play) => give(play, ...SPOTS, "13");

/** The door is opened before the room is ready. */
export const lost = (play: Play) => give(play, "4", "13");
