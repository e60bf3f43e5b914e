import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export async function won(play: Play): Promise<void> {
	if (play.node("gui_ze2").inPlay) await play.tap("gui_ze2");
	await replyRightly(play, 2);
	await play.until("the third question", () => play.node("btn_1").inPlay);
	await play.tap("nv");
	await play.wait(12);
	await replyRightly(play, 7);
	await play.until("the last question", () => play.node("btn_1").inPlay);
	await play.drag("hezi", "nv");
}

/** Nobody says a word: the teacher turns round. */
export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await play.until("the second question", () => play.node("btn_1").inPlay);
}

export async function lostByAWord(play: Play): Promise<void> {
	await replyRightly(play, 5);
	await reply(play, false);
}
