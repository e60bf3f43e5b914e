import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "hamburger", "jiu", "tang", "clown", "niao", "spider", "laoshu", "feather", "qiqiu", "moneyBag");
