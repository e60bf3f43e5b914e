import type { Play } from "../../support/play";
import { itemOf } from "../giving";

const EXCUSES = ["thermometer", "umbrella", "calendar", "cockroach", "homework", "eggs"];

/** Gives a thing to whoever is the first in line. */
async function give(play: Play, key: string, place: number): Promise<void> {
	await play.untilOpen();
	await play.drag(itemOf(play, key), `nv${place}`);
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("quilt", "up");
	await play.untilOpen();
	await play.drag("Touch/scissors", "xn");
	for (const [i, key] of ["cat", "sign", ...EXCUSES].entries()) await give(play, key, i + 1);
}

export async function lost(play: Play): Promise<void> {
	await give(play, "umbrella", 1);
	await give(play, "scissors", 2);
}
