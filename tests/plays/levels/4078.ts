import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// The paper comes last; all else in any order.
	await give(play, "juanzi", "qiu", "xiangpi");
	await play.untilOpen();
	await play.swipe("nansheng", "up");
	await play.untilOpen();
	await play.tap("xiaohai");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.untilOpen();
	await play.tap("dianshan");
	await give(play, "juanzi");
}
