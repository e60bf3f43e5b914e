import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "12", "13");
	for (let looks = 0; looks < 3; looks++) await play.tap("taiyi");
	await give(play, "11", "14");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "1", "2");
	await play.untilOpen();
	// Beside her, where the door is seen.
	await play.drag("Touch/14", "men", { x: 0.93, y: 0.78 });
}
