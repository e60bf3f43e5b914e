import type { Play } from "../../support/play";
import { give } from "../giving";

export const parts = [
	"zhusun",
	"zhuzi",
	"daqitong",
	"mutong",
	"hongshu",
	"hongshuyezi",
	"qiuyin",
	"droplet",
	"qingwa",
];

export async function won(play: Play): Promise<void> {
	await give(play, ...parts);
	await play.until("the haystack", () => play.node("nvsheng").inPlay);
	await play.untilOpen();
	await play.swipe("nvsheng", "down");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "zhuzi");
	await play.untilOpen();
	await play.drag("Touch/qiqiuz", "nv");
}
export const lostByTheTelephone = (play: Play) => give(play, "shouji");

/** The farmer is back before she has hidden. */
export const lostByWaiting = (play: Play) => give(play, ...parts);

/** He has gone for a drink, and finds out when he comes back. */
export async function lostWhileHeIsAway(play: Play): Promise<void> {
	await give(play, ...parts);
	await play.until("the haystack", () => play.node("nvsheng").inPlay);
	await give(play, "shouji");
}
