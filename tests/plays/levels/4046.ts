import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("naozhong");
	await give(play, "shuihu", "gou");
	await play.untilOpen();
	await play.swipe("shouji0", "right");
	await play.untilOpen();
	await play.tap("shouji");
	await play.untilOpen();
	await play.swipe("chuanghu", "left");
	await play.untilOpen();
	await play.swipe("beizi", "right");
	await play.untilOpen();
	await play.swipe("guizi", "down");
	await give(play, "yumao", "xiezi");
}
