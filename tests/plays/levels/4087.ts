import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await bring(play, "2", "huli");
	await bring(play, "3", "huli");
	await chooseRight(play);
	await bring(play, "15", "nv");
	// The panel slides away.
	await play.wait(1);
	await bring(play, "16", "nv");
}

export async function lost(play: Play): Promise<void> {
	await bring(play, "2", "huli");
	await bring(play, "3", "huli");
	for (let card = 0; card < 4; card++) await choose(play, 0);
	await bring(play, "16", "nv");
}
