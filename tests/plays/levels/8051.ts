import type { Play } from "../../support/play";
import { asked, reply, replyRightly, replyWrongly, turnOf } from "../replying";

/** Whoever is touched while the sixth reply is still said hasn't answered the last riddle: it has yet to be set. */
export async function won(play: Play): Promise<void> {
	await replyRightly(play, 5);
	if (turnOf(play) === 6) {
		await reply(play);
		await play.tap("jianchen");
	}
	await asked(play, 7);
	await play.tap("jianchen");
}
export const lost = (play: Play) => replyWrongly(play, 3);
export const lostAtLast = (play: Play) => replyWrongly(play, 7);
