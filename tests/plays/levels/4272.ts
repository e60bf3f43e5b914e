import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "fangliang", "huoba", "gutou", "kaojia", "changmao", "mubang", "banggu", "pengwu");

export const lost = (play: Play) => give(play, "huoba", "hongshu");

export const lostByTheParrot = (play: Play) => give(play, "yingwu");
