import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, "ggx", "sg", "xz", "xsy", "st", "mfw", "lz", "bk");

export const lost = (play: Play) => give(play, "xz", "jg");
