import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "roundStone", "lightning", "gutou", "meat", "fish", "mubang", "coconut", "herb");

export const lost = (play: Play) => give(play, "lightning", "honey");

export const lostByTheParrot = (play: Play) => give(play, "yingwu");
