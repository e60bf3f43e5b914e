import type { Play } from "../../support/play";
import { asked, reply, replyRightly, replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.drag("tong", "s7");
	await asked(play, 8);
	await play.drag("haimian", "s8");
	await replyRightly(play, 9);
}
export const lost = (play: Play) => replyWrongly(play, 2);
export async function lostByDirt(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.drag("tong", "s7");
	await asked(play, 8);
	await reply(play, false);
}
