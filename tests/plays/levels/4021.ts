import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "shouji", "erji", "shuibei", "jiafa", "baozhi", "lajidai", "lingdai", "xiangshui");

export const lost = (play: Play) => give(play, "shouji", "hanbao");

export const lostByThePlunger = (play: Play) => give(play, "matongsai");
