import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "st", "ctj", "pct", "jm", "lp", "ljj", "hj", "dc", "mglj", "px");

export const lost = (play: Play) => give(play, "st", "tlj");
