import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "penzai", "guanggaopai", "buding", "bicycle", "chatou", "jiaodai", "hongshu", "yangqiping");

export const lost = (play: Play) => give(play, "penzai", "dingzi");
