import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	for (const taker of ["nv", "nan", "yin_liao"]) {
		await play.untilOpen();
		await play.drag("Touch/xia", taker);
	}
	await give(play, "chuizi", "jiandao", "xiguan", "qiu", "fork", "mianbao", "firecracker", "chopsticks");
}
