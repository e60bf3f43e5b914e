import type { Play } from "../../support/play";

/** His ear asks for something else first. */
const BELLY = { x: 0.5, y: 0.35 };

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("shutter", "right");
	await play.drag("Touch/mu_shu", "wk");
	let hairs = 10;
	await play.drag(`hair${hairs--}`, "wk", BELLY);
	// He stands still again.
	await play.wait(4);
	await play.drag(`hair${hairs--}`, "wk", BELLY);
	const things = ["peels", "rock", "stump", "web", "window"];
	for (const thing of things) await play.drag(`hair${hairs--}`, thing);
	await play.tap("ear");
	for (const thing of ["jgb", "ants"]) await play.drag(`hair${hairs--}`, thing);
	await play.tap("men");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("hair10", "web");
	await play.drag("hair9", "men");
}
