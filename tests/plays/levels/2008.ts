import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "dian_shan");
	await play.untilOpen();
	await play.drag("coin2", "chuang");
	await play.untilOpen();
	await play.drag("coin3", "mo_gui");
	await play.untilOpen();
	await play.drag("mo_gui", "ye_ye");
	await play.wait(1);
	await play.untilOpen();
	await play.swipe("lian_zi", "left");
	await play.untilOpen();
	await play.drag("coin4", "yu_gang");
	await play.untilOpen();
	await play.drag("coin5", "dong");
	await play.untilOpen();
	await play.drag("coin6", "lao_shu");
	await play.untilOpen();
	await play.drag("coin7", "lan_zi");
	await give(play, "mei_rong");
	await play.untilOpen();
	await play.drag("coin8", "chuang");
	await play.untilOpen();
	await play.drag("coin9", "qiang");
	await play.untilOpen();
	await play.drag("coin10", "di");
	await play.untilOpen();
	await play.drag("ye_ye", "yu_gang");
	await play.wait(1);
	await play.untilOpen();
	// He sits in his bath: whatever heats that may be given to him.
	await play.drag("mo_gui2", "ye_ye");
}
