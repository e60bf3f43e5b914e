import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.drag("heibanca", "lliangdianshui");
}
export const lost = (play: Play) => replyWrongly(play, 3);
