import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "st", "ctj", "jm", "lp");
	await play.untilOpen();
	await play.swipe("paocaitan", "up");
	await give(play, "pct");
	await play.tapInTurn("bingxiang");
	await give(play, "hj", "dc");
	await play.untilOpen();
	await play.drag("Touch/ljj", "guo");
	await play.untilOpen();
	await play.drag("Touch/ljj", "yugang");
	await give(play, "px");
	await play.untilOpen();
	await play.drag("Touch/tlj", "yingwu");
	await give(play, "mglj");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "st");
	await play.untilOpen();
	await play.drag("Touch/tlj", "guo");
}
