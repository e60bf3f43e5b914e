import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "kaisailu", "magnet", "kafei", "yaling");
	await play.tapInTurn("wifi", "jiare");
	await give(play, "chopsticks", "shuiyi");
	await play.untilOpen();
	await play.swipe("koudai", "up");
	await play.untilOpen();
	await play.tap("shouji");
	// The whole of it, not just its nozzle.
	await play.untilOpen();
	await play.tap("xichenqiji");
}
