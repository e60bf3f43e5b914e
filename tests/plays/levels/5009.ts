import type { Play } from "../../support/play";
import { chop } from "../slicing";

export const won = (play: Play) => chop(play, 120);
export const lost = (play: Play) => chop(play, 3);
