import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "qiqiu", "shouji", "naichabei", "toukui", "zhiwu", "shu");
	await play.drag("sb", "nv");
	await give(play, "hongyao", "O2", "anniu");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "shu");
	// The fridge before her keeps it from her.
	await play.drag("Touch/CO2", "fridge");
	await play.wait(1);
	if (play.level.isDecided) throw new Error("the gas bottle loses at the fridge");
	await play.drag("Touch/CO2", "nv");
}
