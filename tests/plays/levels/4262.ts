import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "zhuantou", "tuoba", "gua", "yao", "ping", "shui", "zi", "zhuozi", "shu");
