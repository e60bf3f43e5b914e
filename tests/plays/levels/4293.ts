import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"pinggai",
		"dengzhao",
		"shengcai",
		"qipao",
		"xiezi",
		"book",
		"hongjiu",
		"zhizhu",
		"hongshu",
		"chazi",
	);

export const lost = (play: Play) => give(play, "pinggai", "shitou");
