import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// He has a nose for it, but wants nothing himself.
	await play.drag("Touch/garlic", "gourmet");
	await give(play, "garlic", "clock", "zhi", "broom", "mouse", "bi", "mao_zi");
	await play.untilOpen();
	await play.swipe("tag", "right");
}
