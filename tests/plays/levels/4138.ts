import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("radio");
	await give(play, "hat", "burger", "fan");
	await play.untilOpen();
	await play.swipe("shade", "down");
	await play.untilOpen();
	await play.tap("cooler");
	await give(play, "lemon", "scarf");
	await play.untilOpen();
	await play.drag("nv", "nv2");
	await play.tapInTurn("belt", "camera");
}
