import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "hai_shui");
	await play.untilOpen();
	await play.drag("coin2", "ren_yu_tui");
	await play.untilOpen();
	await play.drag("coin3", "sang_shi");
	await play.untilOpen();
	// She is a fish from head to tail by now, and means her head.
	await play.drag("coin4", "ren_yu");
	await play.untilOpen();
	await play.drag("coin5", "xue_shan");
	await play.untilOpen();
	await play.drag("coin6", "mo_gu");
	await give(play, "ling_zhi");
	await play.untilOpen();
	await play.drag("coin7", "at xue_di");
	await play.untilOpen();
	await play.drag("coin8", "shu_miao");
	await play.untilOpen();
	await play.drag("coin9", "gu_tou");
	await play.untilOpen();
	await play.drag("ye_zi2", "at rou");
	await play.wait(1);
	await give(play, "ye_zi_ji");
	await play.untilOpen();
	await play.drag("sang_shi", "hai_shui");
	await play.wait(3);
	await play.untilOpen();
	await play.drag("ye_zi1", "ye_ye");
	await play.untilOpen();
	await play.drag("yao_shui", "ren_yu");
}

export async function lostByMeat(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "xue_di");
	await play.untilOpen();
	await play.drag("coin2", "gu_tou");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("rou", "sang_shi");
}

export async function lostByPotion(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "sang_shi");
	await play.untilOpen();
	await play.drag("coin2", "mo_gu");
	await give(play, "ling_zhi");
	await play.wait(3);
	await play.untilOpen();
	await play.drag("sang_shi", "hai_shui");
	await play.wait(3);
	await play.untilOpen();
	await play.drag("yao_shui", "ye_ye");
}
