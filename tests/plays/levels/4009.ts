import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zhu_qing_ting", "qi_zi", "tie_lian", "xie", "shu_zhi", "shou_biao");
	await play.untilOpen();
	await play.drag("nv", "hou_mian");
	await play.wait(2);
	// She leaves room at the wheel behind which she pushes.
	await play.drag("Touch/ding_zi", "rear wheel");
	await play.untilOpen();
	await play.swipe("mo_tuo", "up");
	await play.wait(1);
	await give(play, "bian_zi", "niao_wo");
	await play.untilOpen();
	await play.drag("gou", "qian_mian");
	await play.wait(2);
	await play.untilOpen();
	await play.tap("shi_tou");
}
