import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "knot", "snail", "plant", "snake", "web", "trumpet", "balloon", "phone", "coat", "stormCloud");

export const lost = (play: Play) => give(play, "balloon", "wuya");
