import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tap("cl");
	await play.untilOpen();
	await play.tap("kg");
	await give(play, "phone", "radio", "book", "shuzhi");
}

/** On him: what is put back on his desk loses nothing. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("water", "zhuo", { x: 0.4, y: 0.5 });
	await play.untilOpen();
	await play.drag("water", "4shuijiao", { x: 0.5, y: 0.7 });
}
