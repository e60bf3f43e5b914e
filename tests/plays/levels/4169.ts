import type { Play } from "../../support/play";
import { give } from "../giving";

/** The warm water must have been in the fridge. */
export async function won(play: Play): Promise<void> {
	await give(play, "shu", "shuaizhiji", "tuishantie", "jiandao", "dao");
	await play.tapInTurn("kongtiao", "dianyuanxian", "bingxiang");
	await play.untilOpen();
	await play.drag("Touch/pshui", "bingxiang");
	await give(play, "shui");
	await play.tapInTurn("chuangBai", "chuang_1", "men");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "shu");
	await play.untilOpen();
	await play.drag("Touch/pshui", "nv7");
}
