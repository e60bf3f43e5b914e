import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 10);
	await play.drag("XH", "boy");
}
export const lost = (play: Play) => replyWrongly(play, 8);
