import type { Play } from "../../support/play";
import { give } from "../giving";

/** The fourth dig lets the water in. */
export const lost = (play: Play) => give(play, "lingpai", "fazan", "kongwan", "yanshu");

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// It is stuck until the bar holds the water back.
	await play.tap("stuck");
	await give(
		play,
		"kongwan",
		"lingpai",
		"fazan",
		"langan",
		"chanzi",
		"yanshu",
		"zhijiatao",
		"shougu",
		"shaozi",
		"dengzi",
	);
}
