import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "knot", "snail", "herb", "snake", "web", "leaves", "fallenLeaf", "candy", "coat", "yun");

export const lost = (play: Play) => give(play, "leaves", "wuya");
