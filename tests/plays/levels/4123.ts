import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("yes");
	await play.wait(2);
	await give(
		play,
		"phone",
		"comb",
		"comic",
		"poster",
		"pillow",
		"console",
		"shoes",
		"bag",
		"clock",
		"cola",
		"robot",
		"yifu",
	);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("no");
}
