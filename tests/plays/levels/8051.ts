import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.tap("jianchen");
}
export const lost = (play: Play) => replyWrongly(play, 3);
export const lostAtLast = (play: Play) => replyWrongly(play, 7);
