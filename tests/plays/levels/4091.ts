import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "liugousheng", "qijiu", "jianjiaoji", "mengnanhaibao", "dangao", "jingzi", "dianshi");
	await play.untilOpen();
	await play.tap("guan");
	await give(play, "faqi", "wazi", "jianfei");
}
