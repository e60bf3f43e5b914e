import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await bring(play, "jing_zi", "chang_e");
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 0);
}

/** Nothing of the panel is right for the last one. */
export async function lostAtLast(play: Play): Promise<void> {
	await chooseRight(play);
	await choose(play, 0);
}
