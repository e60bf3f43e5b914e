import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.drag("sha_fa", "men");
}
export const lost = (play: Play) => replyWrongly(play, 1);
/** She just stands there. */
export const lostByTime = (play: Play) => replyUntil(play, 7);
