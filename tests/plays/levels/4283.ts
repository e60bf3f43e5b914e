import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "linyu", "chuifeng", "redekuai");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "diancilu", "shui", "shenyou", "penhuo", "muchai");
	// Whoever reads the hint holds the lighter under the tub, and not out to her.
	await play.untilOpen();
	await play.drag("Touch/huoji", "yugang");
	await give(play, "meigui", "deng", "shuihu");
}
