import type { Play } from "../../support/play";
import { replyRightly, replyWrongly, turnOf } from "../replying";

async function toDoor(play: Play): Promise<void> {
	await replyRightly(play, 5);
	await play.until("the choice", () => play.node("kaimen").inPlay);
	await play.untilOpen();
}

/** The telephone can be pulled out while the last question is still being asked: it is there when the doors come. */
export async function won(play: Play): Promise<void> {
	await replyRightly(play, 5);
	await play.until("the last question", () => turnOf(play) === 6);
	await play.wait(3);
	await play.swipe("kouDaiRect", "up");
	await play.until("the choice", () => play.node("kaimen").inPlay);
	await play.until("the phone", () => play.node("shouji_2").inPlay);
	await play.drag("shouji_2", "shiyou");
}

export const lost = (play: Play) => replyWrongly(play, 1);

async function decide(play: Play, choice: string): Promise<void> {
	await toDoor(play);
	await play.tap(choice);
}
export const lostByOpening = (play: Play) => decide(play, "kaimen");
export const lostByKeepingShut = (play: Play) => decide(play, "bukaimen");
