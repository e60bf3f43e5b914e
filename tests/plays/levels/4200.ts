import { expect } from "vitest";
import type { Play } from "../../support/play";
import { reply, replyRightly, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 6);
	for (const [thing, place] of [
		["bian_bian", "gou"],
		["fen_bi", "hei_ban"],
	] as const) {
		await play.until(thing, () => play.node(thing).inPlay);
		await play.untilOpen();
		expect(play.node("ren8").inPlay, "he comes out when the board calls him").toBe(false);
		await play.drag(thing, place);
	}
}

export async function lost(play: Play): Promise<void> {
	await replyRightly(play, 2);
	await reply(play, false);
}

/** There is nothing to say to a dog. */
export const lostToTheDog = (play: Play) => replyWrongly(play, 7);
