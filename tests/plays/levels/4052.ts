import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("menlian");
	await give(play, "feizao");
	await play.untilOpen();
	await play.swipe("chuanglian", "up");
	await play.untilOpen();
	await play.tap("pentou");
	await give(play, "gangsiqiu", "douzi");
	await play.untilOpen();
	await play.tapInTurn("daojishi", "guiling");
	await give(play, "pelorin");
	await play.untilOpen();
	await play.tap("jiareqi");
	await give(play, "xijiejing");
}
