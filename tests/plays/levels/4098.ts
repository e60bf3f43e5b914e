import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(play, "tavrin", "silang", "solmek", "houlai", "purdix", "madongmei", "yuanhua", "gemvol");
