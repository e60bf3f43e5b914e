import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "cd", "jiandao");
	await play.untilOpen();
	await play.swipe("hu_die_jie", "down");
	await give(play, "laohupian");
	await play.untilOpen();
	await play.swipe("chuang_hu1", "up");
	await give(play, "1", "taiyang", "saoba", "soap", "yaoshi");
}
