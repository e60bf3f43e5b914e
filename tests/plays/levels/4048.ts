import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"jiandao",
		"naicha",
		"erji",
		"weijin",
		"dangao",
		"kuaizi",
		"shoupa",
		"maozi",
		"naozhong",
		"chazi",
		"tang",
	);
