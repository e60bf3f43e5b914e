import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.drag("shiwu", "role2");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await reply(play, false);
}
