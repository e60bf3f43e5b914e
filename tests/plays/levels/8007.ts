import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 10);
	await play.drag("bchao", "role2");
}

/** With one heart left, only the picture can save her. */
export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 2; i++) await reply(play, false);
	await replyRightly(play, 9);
	await reply(play, false);
}
