import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/qian", "boy_1");
	await play.untilOpen();
	await play.drag("Touch/qian", "girl");
	await give(play, "yaoshi_1", "ling_dai", "er_ji", "shui_jing", "dan_gao", "ti_xu_dao", "yi_fu");
	await give(play, "dan_bai_fen", "yaoshi_2", "jin_lian_2", "bang_bang_tang");
}
