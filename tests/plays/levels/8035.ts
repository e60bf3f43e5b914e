import type { Play } from "../../support/play";
import { replyRightly, slipOnce } from "../replying";

/** Presses the telephone as soon as it has its switch, while it still talks. */
export async function won(play: Play): Promise<void> {
	await replyRightly(play, 7);
	await play.until("the switch", () => play.node("shou-ji").active);
	await play.tap("ji");
}

export const lost = (play: Play) => slipOnce(play, 7);
