import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "mosquito", "yangcong", "diaopai", "huaibiao", "jimao", "wuyun", "hongshu", "pepper");

export const lost = (play: Play) => give(play, "yangcong", "hammer");

export const lostByTheDrops = (play: Play) => give(play, "shui");

export const lostByTheMilk = (play: Play) => give(play, "niunai");
