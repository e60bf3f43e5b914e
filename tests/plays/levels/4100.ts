import type { Play } from "../../support/play";

const dirty = ["rou", "chanzi", "ji_dan", "chu_shi_shou", "cai", "bing_xiang", "you_yan_ji", "zao_tai"];

export const won = (play: Play) => play.tapInTurn(...dirty);

/** The eighth look decides: one of them was for nothing. */
export const lost = (play: Play) => play.tapInTurn("kong_tiao", ...dirty.slice(1));

export const lostAtLast = (play: Play) => play.tapInTurn(...dirty.slice(1), "qiang");
