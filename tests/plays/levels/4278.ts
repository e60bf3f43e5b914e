import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tielian", "gunzi", "tiechan", "gear", "bucket", "glass", "comb", "jiandao");
	await play.until("Touch/knot", () => play.node("Touch/knot").inPlay);
	await give(play, "package", "knot", "coin", "megaphone");
}

export const lost = (play: Play) => give(play, "gunzi", "alarmClock");

export const lostByTheCracker = (play: Play) => give(play, "firecracker");
