import type { Play } from "../../support/play";
import { choose } from "../choosing";

/** Reads the file of each pupil, and takes a thing for him. */
async function hide(play: Play, ...places: readonly number[]): Promise<void> {
	for (const [i, place] of places.entries()) {
		const close = `guan${i + 1}`;
		await play.until("the file", () => play.node(close).inPlay);
		await play.untilOpen();
		await play.wait(0.5);
		await play.tap(close);
		await choose(play, place);
	}
}

export const won = (play: Play) => hide(play, 1, 0, 1, 0, 2);
export const lost = (play: Play) => hide(play, 1, 1);
