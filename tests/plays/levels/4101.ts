import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("panzi");
	for (const taker of ["nan-1", "nan-2", "hunsha"]) await play.drag("Touch/mabu", taker);
	await give(play, "jiu1", "jiu2", "laji", "tuobu", "nan1zuo", "nan2zuo", "nan3");
	await play.swipe("gui_men", "right");
	await play.wait(1);
	await give(play, "chuizi", "shouji");
	await play.tap("men");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("panzi");
	await play.tap("men");
}
