import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "ye_ye");
	await play.untilOpen();
	await play.drag("coin2", "mu_fa");
	await play.untilOpen();
	await play.drag("coin3", "sha_yu");
	await play.untilOpen();
	// Water is as good as the sky.
	await play.drag("coin4", "hai", { x: 0.03, y: 0.6 });
	await play.untilOpen();
	await play.drag("coin5", "zhang_yu");
	await play.untilOpen();
	await play.drag("coin6", "guo");
	await play.untilOpen();
	await play.drag("coin7", "guo");
	await give(play, "sha_mao", "jiao");
	await play.wait(2);
	await play.untilOpen();
	// It pricks the bubble, and is left.
	await play.drag("coin8", "pao_pao");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("coin8", "nv_wu");
	await play.wait(1);
	await play.untilOpen();
	// She takes what she has asked for, too.
	await play.drag("tou_fa", "nv_wu");
	await give(play, "lv_yao");
}
