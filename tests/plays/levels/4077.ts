import type { Play } from "../../support/play";
import { give, giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("xinglixiang");
	await play.untilOpen();
	await play.swipe("pocket", "down");
	await play.untilOpen();
	await play.swipe("nv", "up");
	// She has no use for a pen: somebody must fill in the form.
	await play.untilOpen();
	await play.drag("Lying/gangbi", "nv");
	await give(play, "gangbi", "box", "hualashi", "haibao", "yanjing");
	await giveInLine(play, "nan", 6, "yifu", "baibu", "gongjuxiang", "xiaotuiche", "heibu");
}
