import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "dui_lian");
	await play.untilOpen();
	await play.swipe("fang_zi", "up");
	await play.wait(1);
	await give(play, "wa_zi", "xie_dai", "zhi_tuan", "shou_bing_xian", "ku_cha", "xiang_quan");
	await play.untilOpen();
	await play.swipe("la_ji_tong", "up");
	await play.wait(1);
	await give(play, "pi_bian", "yi_fu", "si_wa");
}
