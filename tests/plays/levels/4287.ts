import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "chuizi", "zhuan", "hua");
	await play.untilOpen();
	// Either of the princes would like it.
	await play.drag("Touch/gaodian", "boy2");
	await give(play, "huanggua", "lazhu", "niao", "laba", "yuxi", "meihua", "xiangn");
}
