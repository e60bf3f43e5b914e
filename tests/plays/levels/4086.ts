import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The television still has the game on it.
	await play.drag("Touch/xiong", "dianshi");
	await give(play, "gushi", "xiong", "naiping", "mihu", "niunai", "qiqiu", "tuiche", "yaoling", "xiaoxie");
	await give(play, "dianzi", "yun", "zhen_xiang");
}
