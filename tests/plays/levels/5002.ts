import { revealing } from "../finding";

export const won = revealing(
	["tap", "tang"],
	["swipe", "tangsengfazhang", "up"],
	["drag", "boy", "fangjian"],
	["drag", "xianrenz", "huolongguopos"],
	["swipe", "shuilongt", "right"],
);
