import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2");
	await play.tapInTurn("shouji", "koudai");
	await give(play, "4", "5", "6", "7", "8", "9", "10", "11");
}
