import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.tap("shou-ji");
}

/** One wrong reply doesn't lose yet, but the last question never comes. */
export async function lost(play: Play): Promise<void> {
	await reply(play, false);
	await replyRightly(play, 7);
}
