import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "feng", "yun", "she", "lajiao", "hongshu", "douzi", "bingkuai", "luobo");
export const lost = (play: Play) => give(play, "feng", "rou");
export const lostByTheLaxative = (play: Play) => give(play, "xieyao");
