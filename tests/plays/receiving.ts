import type { Play } from "../support/play";
import { give, itemOf } from "./giving";

/** Receives guests, act by act as soon as one waits: "in", "out", a thing that he gets, or somebody who is tapped. */
export async function receive(play: Play, ...acts: readonly string[]): Promise<void> {
	for (const act of acts) {
		await play.until("a guest", () => play.node("verdict").inPlay);
		await play.untilOpen();
		if (play.has(itemOf(play, act))) await give(play, act);
		else await play.tap(act);
		await play.wait(0.5);
	}
}
