import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	// No reply helps here: the boy says so, and the question stays open.
	await play.tap("btn_1");
	await play.drag("heibanca", "lliangdianshui");
}
export const lost = (play: Play) => replyWrongly(play, 3);
