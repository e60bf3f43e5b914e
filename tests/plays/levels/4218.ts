import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"yanzhao",
		"shu",
		"hongniu",
		"baocai",
		"haibao",
		"yaling",
		"shilijia",
		"renshen",
		"shouji",
		"niurougan",
	);
