import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("blind", "left");
	await play.tap("till");
	await play.tap("phone");
	await play.drag("Touch/hammer", "crack");
	const takers = [
		"cook",
		"awake",
		"waiter",
		"knitter",
		"photo",
		"star",
		"robot",
		"dog",
		"neighbour",
		"rider",
	];
	for (const [i, taker] of takers.entries()) await play.drag(`envelope${10 - i}`, taker);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("envelope10", "boss");
}
