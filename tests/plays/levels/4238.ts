import type { Play } from "../../support/play";
import { give } from "../giving";

async function photograph(play: Play, who: string): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/shouji", who);
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("js4");
	await give(play, "zuoxie", "sunglasses", "xianglian", "xiezhuang", "lipstick");
	await photograph(play, "js5");
	await give(play, "crutch", "hammer", "lotion", "yeguo", "umbrella");
}

export const lost = (play: Play) => photograph(play, "js5");

export async function lostByAnother(play: Play): Promise<void> {
	await give(play, "lipstick");
	await photograph(play, "js2");
}
