import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "mao", "bailing", "qiuqian", "zhijia", "waitao", "yifu", "dizi", "xiangnang", "shoupa");
