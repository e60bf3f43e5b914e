import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yu_1");
	await play.untilOpen();
	await play.drag("ran_liao", "yu_gang");
	await play.wait(2);
	await give(play, "yu_2");
	await play.untilOpen();
	await play.tap("bing_xiang");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("bai_cai", "ji");
	await play.wait(3);
	await give(play, "ji_xiang");
	await play.untilOpen();
	await play.swipe("yu_gang", "down");
	await play.wait(1);
	await give(play, "sui_pian");
	await play.untilOpen();
	await play.tap("cha_ji");
	await play.wait(1);
	await give(play, "gou_yifu", "fudai", "xu_fu_ji", "fu_1", "fu_2", "gao_dian", "shiliu");
	await play.untilOpen();
	await play.swipe("nai_nai", "up");
	await play.wait(4);
	await give(play, "nainaiTu");
	await play.untilOpen();
	await play.drag("bai_cai", "girl");
	await give(play, "xi");
}
