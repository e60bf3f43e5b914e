import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "linyu", "chuifeng", "redekuai");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "huoji", "radio", "shui", "shenyou", "muchai");
	// Whoever reads the hint holds the fire under the tub, and not out to her.
	await play.untilOpen();
	await play.drag("Touch/penhuo", "yugang");
	await give(play, "meigui", "deng", "shuihu");
}
