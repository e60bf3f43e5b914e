import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 7);
	await play.until("the last question", () => play.node("btn_1").inPlay);
	await play.swipe("tou", "left");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 2);
	await reply(play, false);
}
