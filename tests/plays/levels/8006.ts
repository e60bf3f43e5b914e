import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 9);
	await play.until("the last question", () => play.node("btn_1").inPlay);
	await play.drag("tuiretie", "role2");
}

export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await reply(play, false);
}
