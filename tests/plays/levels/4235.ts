import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "paibian", "saoba", "tengman", "mugun", "gutou", "leaf", "beizi", "ribbon", "chains", "scarf");

export const lost = (play: Play) => give(play, "paibian", "gutouLose");
