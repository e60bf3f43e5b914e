import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("xian", "xuhang", "candle", "baodan", "closeBaodan");
	await play.untilOpen();
	await play.swipe("chouti", "up");
	await play.tapInTurn(
		"shouji",
		"closeShouji",
		"sock",
		"straws",
		"deng",
		"hook",
		"chepai",
		"spider",
		"zidong",
	);
	await play.wait(9);
	await give(play, "fan");
}
