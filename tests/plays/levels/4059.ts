import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("haibao2");
	await give(play, "sheng_fa_ji", "hua_zhuang_pin");
	await play.untilOpen();
	await play.tap("nan");
	await give(play, "bi");
	await play.untilOpen();
	await play.tap("bao");
	await give(play, "shen_fen_zheng", "su_shen_yi", "qiqiu");
	await play.untilOpen();
	await play.swipe("gui_zi", "right");
	await give(play, "yifu");
	await play.untilOpen();
	await play.tap("ok");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("haibao2");
	await give(play, "sheng_fa_ji");
	await play.untilOpen();
	await play.tap("ok");
}
