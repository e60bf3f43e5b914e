import type { Play } from "../../support/play";
import { replyRightly, replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.drag("Darg", "girl");
	await replyRightly(play, 8);
}
export const lost = (play: Play) => replyWrongly(play, 2);
export const lostAtLast = (play: Play) => replyWrongly(play, 7);
