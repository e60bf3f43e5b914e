import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "yifu", "lobster", "juanchi", "yaling", "xie", "bell", "qiu", "kuzi");
