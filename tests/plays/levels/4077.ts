import type { Play } from "../../support/play";
import { give, giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("xinglixiang");
	await play.untilOpen();
	await play.swipe("pocket", "down");
	await play.untilOpen();
	await play.swipe("cat", "up");
	// The cat has no use for a pen: somebody must fill in the form.
	await play.untilOpen();
	await play.drag("Lying/gangbi", "cat");
	await give(play, "gangbi", "box", "yarn", "haibao", "yanjing");
	await giveInLine(play, "mouse", 6, "yifu", "baibu", "gongjuxiang", "xiaotuiche", "heibu");
}
