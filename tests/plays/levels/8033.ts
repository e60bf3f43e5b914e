import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.swipe("face", "left");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 2);
	await reply(play, false);
}
