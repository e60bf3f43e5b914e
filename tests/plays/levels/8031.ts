import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.drag("cyb", "nan");
}

/** All right but the last one, which words can't answer. */
export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 7);
	await reply(play, false);
}
