import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export const won = (play: Play) => chooseRight(play);
/** The helmet stays on. */
export const lost = (play: Play) => choose(play, 0);

export async function lostByTheSkirt(play: Play): Promise<void> {
	await chooseRight(play, 5);
	await choose(play, 0);
}

export async function lostAtLast(play: Play): Promise<void> {
	await chooseRight(play, 3);
	for (const card of [1, 1, 1]) await choose(play, card);
}
