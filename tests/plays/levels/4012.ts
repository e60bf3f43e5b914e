import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	for (const closed of ["bing_xiang", "chuang_hu", "chu_gui"]) {
		await play.tap(closed);
		await play.wait(0.5);
	}
	await play.drag("dao", "jiu_cai");
	await play.wait(0.5);
	// What doesn't go together takes turns in the wok.
	await give(play, "xia", "yu");
	await play.drag("suan", "guo");
	await play.wait(0.5);
	await give(play, "yu", "shui", "jiu_cai_1", "mian");
	await play.drag("shui", "jiu_cai");
	await play.wait(0.5);
	await play.drag("dao", "xin_jiu_cai");
	await play.wait(0.5);
	await give(play, "jiu_cai_2");
	await play.drag("qing_cai", "tan_zi");
	await play.wait(0.5);
	await give(play, "mei_cai", "rou", "ji", "mo_gu", "xia", "jiang_you", "la_jiao", "dou_fu", "pi_jiu", "ya");
	await play.drag("dao", "suan");
	await play.wait(0.5);
	await play.drag("dao", "di_ban");
	await play.wait(0.5);
	await play.drag("mu_er_hei", "long_tou");
	await play.wait(0.5);
	await give(play, "suan_ni", "sheng_hao", "tu_dou", "cu", "qie_zi", "you", "mu_er_bai", "gou_qi");
}
