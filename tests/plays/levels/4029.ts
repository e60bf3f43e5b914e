import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// He has no hands yet.
	await play.drag("monk12", "founder");
	await play.drag("Touch/bi", "founder");
	await play.tap("gate");
	await play.swipe("shutter", "left");
	const takers = [
		"cook",
		"lion",
		"cat",
		"robe",
		"jar",
		"founder",
		"abbot",
		"cook_2",
		"horse",
		"nun",
		// He sits in it, and is seen through the gap.
		"cabinet",
		"sweeper",
	];
	for (const [i, taker] of takers.entries()) {
		await play.untilOpen();
		await play.drag(`monk${12 - i}`, taker);
	}
}
