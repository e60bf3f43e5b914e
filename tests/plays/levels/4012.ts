import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yu", "shui", "mei_cai", "rou", "ji");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await play.wait(1);
	await give(play, "mo_gu", "xia", "jiang_you");
	await play.untilOpen();
	await play.tap("chu_gui");
	await play.wait(1);
	await give(play, "jiu_cai_1", "mian", "jiu_cai_2", "la_jiao", "dou_fu");
	await play.untilOpen();
	await play.tap("bing_xiang");
	await play.wait(1);
	await give(play, "pi_jiu", "ya");
	await play.untilOpen();
	await play.drag("dao", "suan");
	await play.wait(1);
	await give(play, "suan_ni", "sheng_hao");
	await play.untilOpen();
	await play.tap("di_ban");
	await play.wait(1);
	await give(play, "tu_dou", "cu", "qie_zi", "you", "mu_er", "gou_qi");
}
