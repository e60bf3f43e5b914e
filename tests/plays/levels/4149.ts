import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "cd");
	// The ribbon isn't cut: it is pulled.
	await play.drag("Touch/jiandao", "hu_die_jie");
	await play.untilOpen();
	await play.swipe("hu_die_jie", "down");
	await play.untilOpen();
	await play.drag("Touch/jiandao", "xie_dai");
	await give(play, "laohupian");
	await play.untilOpen();
	await play.swipe("chuang_hu1", "up");
	await give(play, "1", "taiyang", "saoba", "qiyou", "yaoshi");
}
