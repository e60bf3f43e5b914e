import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9");
	await play.untilOpen();
	await play.tap("koudai");
	await give(play, "10", "11", "12");
}
