import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, "rou", "wn", "tm", "luyinji", "s", "zzw", "jly", "kb");

/** He isn't asleep yet. */
export const lostByCrunching = (play: Play) => give(play, "rou", "s");

export const lostBySmell = (play: Play) => give(play, "luyinji", "cbs");
