import { revealing } from "../finding";

export const won = revealing(["swipe", "12_2", "left"]);
