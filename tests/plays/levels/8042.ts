import type { Play } from "../../support/play";
import { reply, replyRightly, turnOf } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 6);
	await reply(play);
	await play.until("what he carries", () => play.node("houzi").active);
	await play.wait(0.3);
	await play.swipe("houzi", "down");
	await play.until("the next one", () => turnOf(play) === 8);
	await replyRightly(play, 8);
}

/** Whoever is asked for the wrong thing obeys, too. */
export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await reply(play, false);
	await play.until("what comes of it", () => play.node("zhiwu02/wrong0").inPlay);
}
