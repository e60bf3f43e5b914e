import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "syringe", "huaibiao", "jiguangdeng", "bi", "toushijing", "yifu", "shengzi", "binggan");
