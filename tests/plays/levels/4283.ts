import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// It hangs above her.
	await play.drag("Touch/linyu", "up");
	await play.untilOpen();
	await play.drag("Touch/chuifeng", "yugang");
	await give(play, "redekuai");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "diancilu", "shui");
	// He is there to help.
	await play.untilOpen();
	await play.drag("Touch/shenyou", "nan");
	await give(play, "penhuo", "muchai");
	// Whoever reads the hint holds the lighter under the tub, and not out to her.
	await play.untilOpen();
	await play.drag("Touch/huoji", "yugang");
	await give(play, "meigui", "deng", "shuihu");
}
