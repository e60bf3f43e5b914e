import { clickAll } from "../finding";

export const won = clickAll;
