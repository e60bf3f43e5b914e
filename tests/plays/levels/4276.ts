import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("xue_ren", "left");
	await give(play, "sun", "gou", "bei", "kongtiao", "fire", "yifu", "hotBottle", "shouji", "pepper");
}
