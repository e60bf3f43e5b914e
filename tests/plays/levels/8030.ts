import type { Play } from "../../support/play";
import { reply, replyRightly, replyWrongly, turnOf } from "../replying";

/** One mistake is forgiven. */
export async function won(play: Play): Promise<void> {
	await replyRightly(play, 3);
	await reply(play, false);
	await play.until("the next question", () => turnOf(play) === 5);
	await replyRightly(play, 10);
	await play.until("the last knock", () => turnOf(play) === 11);
	await play.wait(4);
	await play.tap("door3");
}
export async function lost(play: Play): Promise<void> {
	await reply(play, false);
	await play.until("the second question", () => turnOf(play) === 2);
	await replyWrongly(play, 4);
}
