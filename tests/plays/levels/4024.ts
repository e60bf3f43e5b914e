import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "jian_jiao_ji", "shu_zhi", "gou", "zhi_bo_jia", "shui_guan1", "she_1", "guai_zhang");
	await play.untilOpen();
	// Whoever lives in the hole comes out by himself.
	await play.drag("chui_zi", "dong");
	await play.untilOpen();
	await play.tap("dong");
	await give(play, "lao_shu");
	await play.untilOpen();
	await play.tap("men");
	await give(play, "chang_jinglu", "zhi_jia", "bei_dai");
	await play.untilOpen();
	await play.drag("chui_zi", "chuang");
	await give(play, "yi_jia", "ru_zhi", "xie");
	await play.untilOpen();
	await play.drag("chui_zi", "nv_1");
}
