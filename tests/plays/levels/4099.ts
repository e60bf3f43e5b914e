import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("shutter", "right");
	await play.drag("Touch/mu_shu", "wk");
	// The hair that brings the rod out of his ear is still there for the rod.
	const things = ["peels", "wk", "crown", "rock", "stump", "web", "window", "ear", "jgb", "ants"];
	let hairs = 10;
	for (const thing of things) await play.drag(`hair${thing === "ear" ? hairs : hairs--}`, thing);
	await play.tap("men");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("hair10", "web");
	await play.drag("hair9", "men");
}
