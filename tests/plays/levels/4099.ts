import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("shutter", "right");
	await play.tap("ear");
	await play.drag("Touch/mu_shu", "wk");
	const things = ["peels", "wk", "crown", "rock", "stump", "web", "window", "jgb", "ants", "men"];
	for (const [i, thing] of things.entries()) await play.drag(`hair${10 - i}`, thing);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("hair10", "web");
	await play.drag("hair9", "men");
}
