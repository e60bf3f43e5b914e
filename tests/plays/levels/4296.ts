import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "pai", "dizi", "mouse", "deng", "qi", "knot", "shaozi", "milk", "maobi", "panzi", "xiezi");

export const lost = (play: Play) => give(play, "pai", "yaowan");

export const lostByTheCracker = (play: Play) => give(play, "firecracker");
