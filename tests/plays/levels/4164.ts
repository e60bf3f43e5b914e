import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("curtain", "right");
	const spots = [
		"toilet",
		"plant",
		"window",
		"mirror",
		"soap",
		"towel",
		"slippers",
		"bulb",
		"man",
		"duck",
		"tub",
		"shower",
		"rat",
	];
	for (const [i, spot] of spots.entries()) {
		await play.untilOpen();
		await play.drag(`arrow${13 - i}`, spot);
		await play.wait(1.2);
	}
}
