import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("shizhong");
	await give(play, "xiangpian");
	await play.tapInTurn("baozhi", "baozhi2");
	await give(play, "weijin");
	await play.untilOpen();
	await play.swipe("lian", "right");
	await give(play, "kafei");
}
