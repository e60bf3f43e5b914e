import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"paibian",
		"saoba",
		"tengman",
		"mugun",
		"gutou",
		"shuzhi",
		"beizi",
		"yaodai",
		"bianzi",
		"pibian",
	);

export const lost = (play: Play) => give(play, "paibian", "gutouLose");
