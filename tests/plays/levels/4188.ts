import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"mhq",
		"wazi",
		"milk",
		"headphone",
		"naizui",
		"hook",
		"ticket",
		"mutedBell",
		"candy",
		"videoGame",
		"jiao",
		"paperRoll",
	);
