import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		"coat",
		"pingPong",
		"bicycle",
		"redEnvelope",
		"paperRoll",
		"shoppingBags",
		"microphone",
		"topHat",
	);
