import { TEETH } from "../../../game/subLevelCode4/Level4180";
import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, ...TEETH);
