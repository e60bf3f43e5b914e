import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 4);
	await play.drag("shoudiantong", "s4");
	await replyUntil(play, 8);
	await play.drag("dao", "s8");
}
export const lost = (play: Play) => replyWrongly(play, 2);
export const lostInTheDark = (play: Play) => replyWrongly(play, 4);
