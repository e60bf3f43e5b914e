import type { Play } from "../../support/play";
import { passDoors } from "../doors";

export const won = (play: Play) => passDoors(play);

/** Eats nothing at all in the end. */
export const lost = (play: Play) => passDoors(play, 10);
