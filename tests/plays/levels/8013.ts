import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.swipe("yinxiangRect", "down");
	await play.until("the microphone", () => play.node("41").active);
	await play.drag("41", "role2");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await reply(play, false);
}
