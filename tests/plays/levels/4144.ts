import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("quilt", "up");
	await play.untilOpen();
	await play.drag("Touch/lollipop", "dazui");
	await choose(play, "nan", "nv", "nv", "nan", "nv", "nan", "nan", "nv");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("quilt", "up");
	await play.untilOpen();
	await play.drag("Touch/lollipop", "dazui");
	// One thing for the wrong one is enough.
	await choose(play, "nv", "nv", "nv", "nan", "nv", "nan", "nan", "nv");
}

/** Gives each thing to one of them. */
async function choose(play: Play, ...whose: readonly string[]): Promise<void> {
	const things = ["razor", "comb", "heels", "tie", "lipstick", "hat", "suit", "dress"];
	for (const [i, who] of whose.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${things[i]}`, who);
	}
}
