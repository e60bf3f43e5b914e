import type { Play } from "../../support/play";
import { replyUntil, slipOnce } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyUntil(play, 8);
	await play.tap("shou-ji");
}

export const lost = (play: Play) => slipOnce(play, 7);
