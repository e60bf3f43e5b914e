import { revealing } from "../finding";

export const won = revealing(["tap", "guizi"], ["swipe", "zxc", "right"]);
