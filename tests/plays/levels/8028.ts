import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	if (play.node("gui_ze2").inPlay) await play.tap("gui_ze2");
	await replyUntil(play, 3);
	// The rules can be read while the replies wait.
	await play.until("the replies", () => play.node("content").active);
	await play.tap("notice");
	await play.wait(8);
	await play.tap("gui_ze2");
	await play.until("the replies", () => play.node("content").active, 1);
	await play.tap("nv");
	await play.wait(12);
	await replyUntil(play, 8);
	await play.drag("hezi", "nv");
}

/** Nobody says a word: the teacher turns round. */
export async function lost(play: Play): Promise<void> {
	await replyUntil(play, 2);
}

export async function lostByAWord(play: Play): Promise<void> {
	await replyRightly(play, 5);
	await reply(play, false);
}
