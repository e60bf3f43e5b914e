import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("11chuanglian");
	await play.drag("Touch/chuangtougui", "jiangshi");
	await give(play, "yigui", "mianao", "dianxianxiang", "wuguikei", "wazi", "shuihu");
	await give(play, "fangdajing", "beizi");
	await play.until("the curtain", () => play.node("11chuanglian1").inPlay);
	await play.untilOpen();
	await play.tap("11chuanglian1");
}

export const lost = (play: Play) => give(play, "wazi", "huopen");
export const lostByTheWind = (play: Play) => give(play, "chuifengji");
