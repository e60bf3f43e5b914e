import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tielian", "gunzi", "tiechan", "shoukao", "yifu", "bianzi", "yanzhao", "jiandao");
	await play.until("Touch/shenzi", () => play.node("Touch/shenzi").inPlay);
	await give(play, "shenzi", "toufa", "xianglian", "siwa");
}

export const lost = (play: Play) => give(play, "gunzi", "zhi");

export const lostByTheBar = (play: Play) => give(play, "gunzi", "langan");
