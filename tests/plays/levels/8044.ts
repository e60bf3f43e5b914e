import type { Play } from "../../support/play";
import { reply, turnOf } from "../replying";

/** Each line is opened by a tap. */
async function rewrite(play: Play, last: number): Promise<void> {
	for (let line = turnOf(play); line <= last; line++) {
		await play.until("the marked line", () => play.node(`quan${line}`).inPlay);
		await play.untilOpen();
		await play.tap(`quan${line}`);
		await reply(play);
	}
}
export async function won(play: Play): Promise<void> {
	await rewrite(play, 9);
	await play.until("the phone", () => play.node("shouji").inPlay);
	await play.untilOpen();
	await play.tap("shouji");
}
export async function lost(play: Play): Promise<void> {
	await rewrite(play, 3);
	await play.until("the marked line", () => play.node("quan4").inPlay);
	await play.untilOpen();
	await play.tap("quan4");
	await reply(play, false);
}
