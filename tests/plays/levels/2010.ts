import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "jian");
	await play.untilOpen();
	await play.drag("coin2", "ye_ye");
	await play.untilOpen();
	await play.drag("jian", "sha_qiu");
	await play.untilOpen();
	await play.drag("qing_dao_fu", "sha_qiu");
	await play.untilOpen();
	await play.drag("coin3", "shu");
	await play.untilOpen();
	await play.drag("jian", "shu");
	await play.wait(1);
	await give(play, "gong");
	await play.untilOpen();
	await play.drag("coin4", "yu");
	await play.untilOpen();
	await play.drag("hai_dai", "huo_dui");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("coin5", "huo_dui");
	await give(play, "tang");
	await play.untilOpen();
	await play.drag("coin6", "tai_yang");
}

export async function lostToVolcano(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "huo_dui");
}
