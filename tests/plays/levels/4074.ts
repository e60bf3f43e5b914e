import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("dianshi");
	await play.tap("outer");
	await play.tap("inner");
	// The dog sleeps in there, and comes for a bone only.
	await play.drag("ball12", "kennel");
	await play.drag("Touch/bone", "kennel");
	const eaters = [
		"grandpa",
		"mama",
		"pig",
		"duck",
		"moai",
		"frog",
		"well",
		"bin",
		"baba",
		"goat",
		"dog",
		"didi",
	];
	for (const [i, eater] of eaters.entries()) await play.drag(`ball${12 - i}`, eater);
}
