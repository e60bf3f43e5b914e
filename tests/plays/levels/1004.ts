import { revealing } from "../finding";

export const won = revealing(["tap", "tv"]);
