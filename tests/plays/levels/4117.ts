import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fa_gu", "mo_shui");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "yu", "yan_liao");
	await play.untilOpen();
	await play.tap("men2");
	await give(play, "shu_zhi", "shui_hu");
	await play.untilOpen();
	await play.tap("men3");
	await give(play, "shiliu");
	await play.tapInTurn("yueliang", "men4");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "fa_gu");
	await play.untilOpen();
	await play.tap("men1");
}

export async function lostUpstairs(play: Play): Promise<void> {
	await give(play, "fa_gu", "mo_shui");
	await play.untilOpen();
	await play.tap("men1");
	await give(play, "yu");
	await play.untilOpen();
	await play.tap("men2");
}
