import { revealing } from "../finding";

export const won = revealing(
	["swipe", "naiping_1", "up"],
	["swipe", "girl1_1", "up"],
	["drag", "zhucai", "girl5_1"],
	["tap", "girl5_2"],
	["swipe", "nan2_tui1", "right"],
);
