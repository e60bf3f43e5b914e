import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("ld");
	await give(play, "buoy", "goggles");
	await play.untilOpen();
	await play.drag("Touch/fork", "on the melon");
	await give(play, "melon", "cream", "duck", "snorkel", "sunglasses", "newspaper");
	await play.untilOpen();
	await play.drag("nz", "yong_chi");
}

export async function lostLate(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("ld");
	await give(play, "buoy", "goggles", "fork", "melon", "cream", "duck", "snorkel", "sunglasses", "newspaper");
}

export const lostMelon = (play: Play) => give(play, "whole melon");
export const lostPhone = (play: Play) => give(play, "phone");
export const lostBadge = (play: Play) => give(play, "badge");
