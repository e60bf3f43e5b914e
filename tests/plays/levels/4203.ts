import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "mafengwo", "zhuantou", "razor", "shoe", "gua", "chuang", "yun", "wa", "niao", "zhituan");
