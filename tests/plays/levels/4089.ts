import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Too early, a press is only answered.
	await play.tap("nan");
	await give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12");
	await play.untilOpen();
	// A tap would do as well.
	await play.drag("nan", "chuang");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "1", "2");
	await play.untilOpen();
	await play.drag("nan", "chuang");
}

export async function lostByAPull(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("nan", "chuang");
}
