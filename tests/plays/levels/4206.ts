import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, "sz", "wn", "tm", "s", "zzw", "jly", "kb", "wykd", "wy", "yun");

export const lost = (play: Play) => give(play, "jly", "wuya");
