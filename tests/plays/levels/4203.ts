import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "mafengwo", "zhuantou", "jiaming", "fa", "gua", "chuang", "yun", "wa", "niao", "zhituan");
