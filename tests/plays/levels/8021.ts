import type { Play } from "../../support/play";
import { reply, replyRightly } from "../replying";

export const won = (play: Play) => replyRightly(play, 8);

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 2);
	await reply(play, false);
}
