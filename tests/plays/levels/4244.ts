import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "zhizhuwang", "fengshan", "huojian", "danbaifen", "feng", "shuiguan", "hanbao", "wazi");

export const lost = (play: Play) => give(play, "feng", "shitou");

export const lostByElectricity = (play: Play) => give(play, "dianxian");
