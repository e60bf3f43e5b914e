import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "zt", "yg", "sf", "zz", "ys", "dd", "hc", "bx", "qt", "db", "dfc", "m");

export const lost = (play: Play) => give(play, "zt", "m");
