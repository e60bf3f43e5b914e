import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "shui", "guozhi", "niunai");
	await play.untilOpen();
	await play.swipe("girl", "up");
	await give(play, "shuihu", "shaozi");
	await play.untilOpen();
	await play.swipe("boy", "down");
	await give(play, "doufu", "bingkuai", "xigua");
	await play.untilOpen();
	await play.tap("dong");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("shouji");
	await play.wait(3);
	await play.tap("guan");
	await play.wait(1);
	await give(play, "jiucai");
}
