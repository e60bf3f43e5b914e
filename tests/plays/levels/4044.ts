import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yashua", "zishuiqiang");
	await play.untilOpen();
	await play.tap("reshuiqi");
	await give(play, "jianjiaoji");
	await play.tapInTurn("valve", "tielian", "nanSpine", "huasa_tou");
	await give(play, "shuiyi", "shouji");
	await play.untilOpen();
	await play.tap("wifi");
}
