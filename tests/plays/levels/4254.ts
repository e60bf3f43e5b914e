import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "tizi", "zhizhu", "siwa", "xiangjiaopi", "lajiao", "gou", "fenbi");

export const lost = (play: Play) => give(play, "tizi", "chuizi");

export const lostWithTheDoor = (play: Play) => give(play, "dianzuan");
