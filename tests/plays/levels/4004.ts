import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("yu_chi_men", "ma_tong_men", "chuang_lian");
	await give(play, "shi_tou");
	await play.untilOpen();
	// It can't be opened yet, and father, who stands behind it, gets nothing.
	await play.drag("coin1", "at nai_nai");
	await play.untilOpen();
	// The money pig is hers.
	await play.drag("chui_zi", "at nai_nai");
	await play.wait(2);
	await play.untilOpen();
	await play.drag("coin1", "xi_yi_ji");
	await play.untilOpen();
	await play.drag("coin2", "yu");
	await play.untilOpen();
	await play.drag("coin3", "xi_wan_ji");
	await play.untilOpen();
	await play.drag("coin4", "chuang_hu");
	await play.untilOpen();
	await play.drag("coin5", "er_zi");
	await play.untilOpen();
	await play.drag("coin6", "ma_tong");
	await play.untilOpen();
	await play.drag("coin7", "yu_chi");
	await play.untilOpen();
	await play.drag("coin8", "cai_shen");
	await play.untilOpen();
	await play.drag("coin9", "zhi_zhu");
	await play.untilOpen();
	await play.drag("coin10", "at nai_nai");
	await play.untilOpen();
	await play.drag("coin11", "ba_ba");
	await play.untilOpen();
	await play.drag("coin12", "ba_ba");
}
