import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "mao_tan");
	await play.untilOpen();
	await play.drag("mao_tan", "nai_nai");
	await play.untilOpen();
	await play.drag("coin2", "lao_liu");
	await play.untilOpen();
	await play.drag("coin3", "yin_xiang");
	await play.untilOpen();
	await play.drag("coin4", "kid");
	await play.untilOpen();
	await play.drag("coin5", "kid", { x: 0.4, y: 0.5 });
	await play.untilOpen();
	await play.drag("coin6", "shui_chi");
	await play.untilOpen();
	await play.drag("ye_ye", "shui_chi");
	await play.wait(4);
	await give(play, "mei_gui");
	await play.untilOpen();
	await play.drag("coin7", "cat");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("coin8", "lao_liu");
}

export async function lostToTiger(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "cat");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("cat", "ye_ye");
}
