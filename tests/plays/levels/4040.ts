import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "wa_zi", "chuang_dan");
	await play.untilOpen();
	await play.tap("men");
	await give(
		play,
		"wc_matong",
		"you_xi_ji",
		"re_shui",
		"chou_zhao",
		"kou_hong",
		"fu_hao",
		"kuai_di",
		"hua_zhuang_pin",
		"yi_fu",
		"tou_fa",
		"ling_shi",
	);
	await play.tapInTurn("kan", "shan");
	await give(play, "shouji_nv");
	await play.untilOpen();
	await play.swipe("chou_ti", "down");
	await play.tapInTurn("kan_zhang", "he_shang");
	await give(play, "zhang_ben", "shouji_nan");
}
