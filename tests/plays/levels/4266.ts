import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "baoxiandai", "yifu", "yijiayifu", "ditan", "dayi", "niao", "nv2", "maoyifu", "maopi", "xizhi");
