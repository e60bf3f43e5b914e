import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "fu_zi");
	await play.untilOpen();
	await play.tap("gong_ju_xiang");
	await play.wait(1);
	await play.untilOpen();
	await play.tap("mima1");
	await play.wait(0.5);
	await play.untilOpen();
	await play.tap("mima1");
	await play.wait(0.5);
	await play.untilOpen();
	await play.tap("mima2");
	await play.wait(0.5);
	await play.untilOpen();
	await play.tap("mima3");
	await play.wait(0.5);
	await play.untilOpen();
	await play.tap("mima3");
	await play.wait(2);
	await give(play, "luo_si_dao", "jiao_dai", "jiaodaiTiao", "shou_ji", "ren_lian", "zang_lang");
}
