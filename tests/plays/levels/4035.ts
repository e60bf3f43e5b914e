import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
}

export async function lost(play: Play): Promise<void> {
	for (let card = 0; card < 5; card++) await choose(play, card ? 1 : 2);
}
