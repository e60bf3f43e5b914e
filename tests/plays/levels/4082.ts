import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "shu", "xigua", "yizi", "wugui", "shitou", "lunzi", "xiangzi", "chuizi", "bed");

export const lost = (play: Play) => give(play, "shu", "gu");

export const lostWithoutTheHammer = (play: Play) =>
	give(play, "bed", "shu", "xigua", "yizi", "wugui", "shitou", "lunzi", "xiangzi");
