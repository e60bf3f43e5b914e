import type { Play } from "../../support/play";
import { give } from "../giving";

async function photograph(play: Play, who: string): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/shouji", who);
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("js4");
	await play.untilOpen();
	await play.drag("Touch/zuoxie", "js2");
	await play.untilOpen();
	// He has one, and leaves the other to whoever has none.
	await play.drag("Touch/youxie", "js2");
	await play.untilOpen();
	await play.drag("Touch/youxie", "js1");
	await give(play, "xianglian", "xiezhuang", "fendi");
	await photograph(play, "js5");
	await give(play, "chanzi", "shitou", "shiyou", "yeguo", "mogu");
}

export const lost = (play: Play) => photograph(play, "js5");

export async function lostByAnother(play: Play): Promise<void> {
	await give(play, "fendi");
	await photograph(play, "js2");
}
