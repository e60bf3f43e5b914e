import type { Play } from "../../support/play";
import { reply, replyRightly, replyWrongly, turnOf } from "../replying";

/** One mistake is forgiven. */
export async function won(play: Play): Promise<void> {
	await replyRightly(play, 3);
	await reply(play, false);
	await play.until("the next question", () => turnOf(play) === 5);
	await replyRightly(play, 10);
	await play.until("the last knock", () => turnOf(play) === 11);
	await play.until("the torch", () => play.node("torch").inPlay);
	await play.tap("door");
	await play.wait(2);
	await play.drag("torch", "door");
}
export async function lost(play: Play): Promise<void> {
	await reply(play, false);
	await play.until("the second question", () => turnOf(play) === 2);
	await replyWrongly(play, 4);
}
