import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "yifu", "haishen", "juanchi", "yaling", "xie", "shaozi", "qiu", "kuzi");
