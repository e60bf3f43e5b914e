import { revealing } from "../finding";

export const won = revealing(["swipe", "3_1", "up"]);
