import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "denglong", "yifu", "shenzi", "gongfu", "pashanhu", "yang", "goulian", "she", "shuzhi", "toufa");

export const lost = (play: Play) => give(play, "yang", "chuanglian");
