import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "cz", "gsq", "xjst", "bj", "sg", "tx", "czj", "jmd", "stys", "gjnr");
