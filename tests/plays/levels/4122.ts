import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zhi", "mojing");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "guahudao");
	await play.tap("shetou");
	await play.untilOpen();
	await play.tap("men2");
	await play.untilOpen();
	// He takes the poster as well, and the curtain need not be opened.
	await play.drag("Touch/haibao", "ren3");
	await give(play, "shoutao");
	await play.untilOpen();
	await play.tap("men3");
	await give(play, "maozi", "zhizhiwang", "siwa", "xie");
	await play.untilOpen();
	await play.tap("men4");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "zhi");
	await play.untilOpen();
	await play.tap("men1");
}

export async function lostUpstairs(play: Play): Promise<void> {
	await give(play, "zhi", "mojing");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "guahudao");
	await play.untilOpen();
	await play.tap("men2");
}
