import { revealing } from "../finding";

export const won = revealing(["swipe", "rili", "up"], ["tap", "door1"]);
