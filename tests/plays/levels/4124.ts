import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"tiegunzi",
		"gangling",
		"hulaquan",
		"luntai",
		"shuitong",
		"yaling",
		"xigua",
		"shadai",
		"chuizi",
		"gou",
		"chuanglian",
		"tielian",
	);
