import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "fumu", "hongshu", "dianchi", "zhen", "wuyun", "shitou", "bocai", "shouji", "deng", "mogu");
