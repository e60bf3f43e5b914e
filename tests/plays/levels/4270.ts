import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "huapen", "mianju", "qiu", "xie", "wazi", "shuitong", "xcq", "liulian", "xiangshui", "laji");

export const lost = (play: Play) => give(play, "qiu", "hanbao");
