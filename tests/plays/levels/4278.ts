import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tielian", "gunzi", "tiechan", "shoukao", "yifu", "bianzi", "yanzhao", "jiandao");
	await play.until("Touch/toufa", () => play.node("Touch/toufa").inPlay);
	await give(play, "shenzi", "toufa", "xianglian", "siwa");
}

export const lost = (play: Play) => give(play, "gunzi", "langan");

export const lostByTheCracker = (play: Play) => give(play, "zhi");
