import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "feizao", "huasa", "matongsai", "muyulu", "laoshu", "chongshui", "zhangyu", "wazi");
export const lost = (play: Play) => give(play, "huasa", "hongshu");
export const lostByTheRock = (play: Play) => give(play, "shitou");
