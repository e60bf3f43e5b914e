import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("8_1", "left");
	for (let item = 1; item <= 10; item++) {
		await play.drag(`${item}`, "nz/rect");
		if (item < 10) await play.untilOpen();
	}
}

/** Both traps lose, whoever gets them; a gift for the zombie goes back. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("3", "js/rect");
	await play.drag("11", "nz/rect");
	await play.outcome();
	await play.again();
	await play.untilOpen();
	await play.drag("12", "js/rect");
}
