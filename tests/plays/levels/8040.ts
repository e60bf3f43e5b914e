import type { Play } from "../../support/play";
import { reply, replyRightly, replyUntil } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 4);
	await play.swipe("heguan", "up");
	await play.drag("jc", "nz");
	await replyUntil(play, 7);
	// Whoever takes the straw has the bowl.
	await play.drag("straw", "dalang");
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await reply(play, false);
}
