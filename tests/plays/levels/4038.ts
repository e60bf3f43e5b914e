import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
	await play.untilOpen();
	await play.swipe("la_ji_tong", "up");
	await give(
		play,
		"liang_yi_gan",
		"tuo_ba",
		"bang_qiu_gun",
		"lu_deng",
		"guan_zi",
		"gun_zi",
		"bian_zi",
		"she",
		"zhao_pai",
		"men_pai",
	);
}
