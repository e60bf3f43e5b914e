import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"hammer",
		"sponge",
		"bread",
		"toothbrush",
		"bucket",
		"razor",
		"broom",
		"lotion",
		"soap",
		"label",
	);
