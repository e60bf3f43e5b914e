import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "yueliang", "gou", "bei", "kongtiao", "diannuan", "yifu", "nuanbaobao", "shouji", "chatou");
