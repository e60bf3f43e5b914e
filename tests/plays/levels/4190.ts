import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the bicycle", () => play.node("che").active);
	await play.untilOpen();
	// He may as well be given it.
	await play.drag("che", "nan1");
}

export async function lost(play: Play): Promise<void> {
	await choose(play, 0);
}

/** The plank breaks. */
export async function lostByTheHole(play: Play): Promise<void> {
	await chooseRight(play, 4);
	await choose(play, 0);
}
