import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "umbrella", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "bei_dai", "baby", "hat", "bubbles", "noodles", "goose");
	await play.untilOpen();
	await play.drag("Touch/mattress", "yard");
}

export async function lostWithoutBaby(play: Play): Promise<void> {
	await give(play, "umbrella", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "hat");
}

export async function lostWithoutCarrier(play: Play): Promise<void> {
	await give(play, "umbrella", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "baby");
}

export async function lostTooFast(play: Play): Promise<void> {
	await give(play, "umbrella", "kite");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "octopus", "bei_dai", "baby", "hat", "noodles", "bubbles", "goose", "anchor");
}
