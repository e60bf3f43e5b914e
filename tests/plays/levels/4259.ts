import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "you", "tuoba", "fengchao", "feizao", "rou", "niao", "luhui", "chungao", "jidan", "hushou");

export const lost = (play: Play) => give(play, "you", "lajiao");

export const lostByTheShock = (play: Play) => give(play, "dianjiqi");
