import type { Play } from "../../support/play";
import { tap } from "../../support/touch";

export async function won(play: Play): Promise<void> {
	// Nobody is served out of turn.
	await play.untilOpen();
	await play.drag("Touch/toothbrush", "ye2");
	await play.wait(1);
	await serve(play, "toothbrush", "handbag", "salad", "phone");
	// Who presses the horn too early can't know yet that the man's hands give way.
	for (; !play.isOpen; await play.wait(0.4)) tap(play.node("laba"));
	await play.untilOpen();
	await play.drag("Touch/gloves", "nan");
	await play.untilOpen();
	await play.tap("laba");
	await play.untilOpen();
	await play.swipe("Touch/closed gift", "right", 120);
	await serve(play, "mirror", "buoy", "bear", "onion");
	await play.untilOpen();
	await play.swipe("cloud", "right");
	await play.untilOpen();
	await play.drag("Touch/balloons", "nan");
}

export async function lost(play: Play): Promise<void> {
	await serve(play, "toothbrush", "handbag", "salad", "phone");
	// He has been warned.
	await play.untilOpen();
	await play.wait(1.2);
	await serve(play, "mirror");
}
export const lostGift = (play: Play) => serve(play, "closed gift");

/** Gives each thing to the first crocodile of one of the lines. */
async function serve(play: Play, ...things: readonly string[]): Promise<void> {
	for (const thing of things) {
		await play.untilOpen();
		const first = ["ye5", "ye4", "ye3", "ye2", "ye1", "ye10", "ye9", "ye8", "ye7", "ye6"].find(
			(name) => play.node(name).active,
		);
		await play.drag(`Touch/${thing}`, first ?? "ye10");
	}
}
