import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.drag("hua", "nv");
}
export const lost = (play: Play) => replyWrongly(play, 4);
export const lostAtLast = (play: Play) => replyWrongly(play, 8);
