import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "wenjiyun", "yangcong", "diaopai", "huaibiao", "jimao", "wuyun", "hongshu", "huangniunai");

export const lost = (play: Play) => give(play, "yangcong", "gangguan");

export const lostByTheWater = (play: Play) => give(play, "shui");

export const lostByTheMilk = (play: Play) => give(play, "niunai");
