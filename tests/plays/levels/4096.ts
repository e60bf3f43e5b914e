import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// Whoever stands there, it is for all of them.
	await play.untilOpen();
	await play.drag("Touch/shangkou", "nv11");
	await give(play, "huaibiao", "jiguangdeng", "bi", "toushijing", "yifu", "shengzi", "binggan");
}
