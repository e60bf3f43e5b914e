import { revealing } from "../finding";

export const won = revealing(
	["swipe", "chuanghu", "right"],
	["tap", "door"],
	["swipe", "rili", "up"],
	["swipe", "nv", "down"],
);
