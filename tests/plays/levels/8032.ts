import type { Play } from "../../support/play";
import { replyUntil, slipOnce } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.swipe("8", "up");
	await play.until("what lies behind the blind", () => play.node("8_1").active);
	await play.tap("8_1");
}

export const lost = (play: Play) => slipOnce(play, 7);
