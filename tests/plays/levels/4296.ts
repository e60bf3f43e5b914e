import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "pai", "dizi", "pingf", "deng", "qi", "shenzhi", "shaozi", "rou", "maobi", "panzi", "xiezi");

export const lost = (play: Play) => give(play, "pai", "yaowan");

export const lostByTheBird = (play: Play) => give(play, "niao");
