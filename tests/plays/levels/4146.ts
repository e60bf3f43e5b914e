import type { Play } from "../../support/play";
import { passDoors } from "../doors";

export const won = (play: Play) => passDoors(play);
export const lost = (play: Play) => passDoors(play, 2);
