import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export const won = (play: Play) => replyRightly(play, 10);

/** One wrong word is enough, but the duel is fought to its end. */
export async function lost(play: Play): Promise<void> {
	await reply(play, false);
	await replyRightly(play, 10);
}
