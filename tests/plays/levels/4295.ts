import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"fu",
		"mojing",
		"lalian",
		"lian",
		"mama",
		"xie",
		"siwa",
		"wuzi",
		"tui",
		"erlian",
		"xifulian",
		"shou",
	);
