import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 0);
}

/** The ghost drinks, and it runs straight through him. */
export const lostByMilk = (play: Play) => choose(play, 0);
