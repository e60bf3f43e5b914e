import type { Play } from "../../support/play";
import { bring, choose, chooseRight } from "../choosing";

async function dressed(play: Play): Promise<void> {
	await bring(play, "1", "js");
	await bring(play, "2", "js");
}

export async function won(play: Play): Promise<void> {
	await dressed(play);
	await chooseRight(play);
	await bring(play, "19", "ss");
}

export async function lost(play: Play): Promise<void> {
	await dressed(play);
	await choose(play, 1);
	for (const card of [2, 0, 0, 2]) await choose(play, card);
	await bring(play, "19", "ss");
}

/** Everybody sees that a gourd is no fruit. */
export async function lostByBody(play: Play): Promise<void> {
	await dressed(play);
	for (const card of [0, 2, 1, 1, 0]) await choose(play, card);
}
