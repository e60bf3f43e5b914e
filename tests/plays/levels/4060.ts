import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("men", "left");
	await play.untilOpen();
	await play.swipe("chuang_hu", "left");
	await play.tapInTurn("wang", "gui_zi", "dian_shi");
	await give(play, "bing_gan", "jia_fa");
	await play.wait(2);
	await play.untilOpen();
	await play.drag("xi_fa_shui1", "ma_tong");
	await play.untilOpen();
	await play.drag("xi_fa_shui2", "dian_shi");
	await play.untilOpen();
	await play.drag("xi_fa_shui3", "gou");
	await play.untilOpen();
	await play.drag("xi_fa_shui4", "wu_gui");
	await play.untilOpen();
	await play.drag("xi_fa_shui5", "mu_ma");
	await play.untilOpen();
	await play.drag("xi_fa_shui6", "boy");
	await play.untilOpen();
	await play.drag("xi_fa_shui7", "zhi_zhu");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("xi_fa_shui8", "zhi_zhu");
	await play.untilOpen();
	await play.drag("xi_fa_shui9", "shu");
	await play.untilOpen();
	await play.drag("xi_fa_shui10", "guang_tou");
}
