import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// Whoever stands there, it is for all of them.
	await play.untilOpen();
	// What he has on him isn't shown by being put back.
	await play.drag("Touch/yifu", "jing_cha", { x: 0.5, y: 0.85 });
	await play.drag("Touch/shangkou", "nv11");
	await give(play, "huaibiao", "jiguangdeng", "bi", "toushijing", "yifu", "shengzi", "binggan");
}
