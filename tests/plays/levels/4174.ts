import type { Play } from "../../support/play";
import { passDoors } from "../doors";

export const won = (play: Play) => passDoors(play);

/** Stands still after a while. */
export const lost = (play: Play) => passDoors(play, 7);
