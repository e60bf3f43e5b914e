import type { Play } from "../../support/play";
import { reply, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 10);
	await play.drag("tuiretie", "role2");
}

export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await reply(play, false);
}
