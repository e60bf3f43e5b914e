import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export const won = (play: Play) => replyRightly(play, 10);

/** Three wrong words are too many. */
export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await reply(play, false);
}
