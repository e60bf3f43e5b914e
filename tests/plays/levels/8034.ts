import type { Play } from "../../support/play";
import { replyUntil, replyWrongly, turnOf } from "../replying";

async function goBack(play: Play): Promise<void> {
	if (turnOf(play) > 1) return;
	await play.untilOpen();
	await play.tap("wangyanjing");
	await play.until("the date", () => turnOf(play) === 2);
}
export async function won(play: Play): Promise<void> {
	await goBack(play);
	await replyUntil(play, 10);
	await play.drag("Darg", "nv");
}
export async function lost(play: Play): Promise<void> {
	await goBack(play);
	await replyWrongly(play, 4);
}
