import type { Play } from "../../support/play";
import { passDoors } from "../doors";

export const won = (play: Play) => passDoors(play);

/** Goes nowhere any more in the end. */
export const lost = (play: Play) => passDoors(play, 10);
