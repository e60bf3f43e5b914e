import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "kaisailu", "luobo", "kafei", "yaling");
	await play.tapInTurn("wifi", "jiare");
	await give(play, "maodou", "shuiyi");
	await play.untilOpen();
	await play.swipe("koudai", "up");
	await play.tapInTurn("shouji");
	await give(play, "xichenqi");
}
