import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "scarf", "kite");
	await play.untilOpen();
	// Who looks down sees it already, but the grandmother hasn't been heard yet.
	await play.drag("Touch/hat", "nz");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "bei_dai", "baby", "hat", "gum", "noodles", "snake", "nappies");
}

export async function lostWithoutBaby(play: Play): Promise<void> {
	await give(play, "scarf", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "hat");
}

export async function lostWithoutCarrier(play: Play): Promise<void> {
	await give(play, "scarf", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "baby");
}

export async function lostTooFast(play: Play): Promise<void> {
	await give(play, "scarf", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "bei_dai", "baby", "hat", "noodles", "gum", "snake", "anchor");
}
