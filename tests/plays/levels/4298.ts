import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"fumu",
		"hongshu",
		"dianchi",
		"toothbrush",
		"candle",
		"shitou",
		"bocai",
		"shouji",
		"stormCloud",
		"cake",
	);
