import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
}

export async function lost(play: Play): Promise<void> {
	for (let pair = 0; pair < 8; pair++) await choose(play, 0);
}
