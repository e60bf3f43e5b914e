import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "octopus", "mo_shui");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "yu", "yan_liao");
	await play.untilOpen();
	await play.tap("men2");
	await give(play, "shu_zhi", "bucket");
	await play.untilOpen();
	await play.tap("men3");
	await give(play, "tomato");
	await play.tapInTurn("yueliang", "men4");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "octopus");
	await play.untilOpen();
	await play.tap("men1");
}

export async function lostUpstairs(play: Play): Promise<void> {
	await give(play, "octopus", "mo_shui");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "yu");
	await play.untilOpen();
	await play.tap("men2");
}
