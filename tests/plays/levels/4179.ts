import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fish");
	for (const [who, place] of [
		["mama", "chuang"],
		["boy", "yi_gui"],
	]) {
		await play.untilOpen();
		await play.drag(who, place);
	}
	await give(play, "knife", "chair");
	await play.untilOpen();
	await play.drag("girl", "hua");
	await give(play, "quilt");
}

/** Nobody hides. */
export async function lost(play: Play): Promise<void> {
	await give(play, "fish");
	await play.wait(62);
}
