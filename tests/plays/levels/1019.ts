import { revealing } from "../finding";

export const won = revealing(["tap", "12_2"]);
