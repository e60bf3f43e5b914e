import type { Play } from "../../support/play";
import { replyUntil, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 7);
	await play.tap("koudai");
	await play.until("the phone", () => play.node("shouji").inPlay);
	await play.untilOpen();
	await play.tap("shouji");
}
export const lost = (play: Play) => replyWrongly(play, 2);
export const lostAtLast = (play: Play) => replyWrongly(play, 7);
