import type { Play } from "../../support/play";
import { replyRightly, replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.tap("Click");
	await replyRightly(play, 8);
}
export const lost = (play: Play) => replyWrongly(play, 1);
export const lostAtLast = (play: Play) => replyWrongly(play, 7);
