import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "cactus", "mianju", "qiu", "xie", "wazi", "shuitong", "fly", "hedgehog", "xiangshui", "chart");

export const lost = (play: Play) => give(play, "qiu", "hanbao");
