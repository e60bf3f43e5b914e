import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("xian", "xuhang", "hengfu", "baodan", "closeBaodan");
	await play.untilOpen();
	await play.swipe("koudai", "up");
	await play.tapInTurn(
		"shouji",
		"closeShouji",
		"zitu",
		"youxiang",
		"deng1",
		// Any part of the car's ends is meant by what is wrong there.
		"bonnet",
		"chepai",
		"rear",
		"zidong",
	);
	await play.wait(9);
	await give(play, "fan");
}
