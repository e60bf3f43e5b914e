import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the tea", () => play.node("cha").inPlay);
	await play.untilOpen();
	await play.drag("cha", "shangdi");
}
export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 1);
}

/** Whoever gets nothing to learn from is fetched. */
export const lostAtOnce = (play: Play) => choose(play, 0);
