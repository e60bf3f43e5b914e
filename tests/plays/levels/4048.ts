import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/qian", "boy_1");
	await play.untilOpen();
	await play.drag("Touch/qian", "girl");
	await give(
		play,
		"jiandao",
		"naicha",
		"erji",
		"weijin",
		"dangao",
		"kuaizi",
		"shoupa",
		"maozi",
		"naozhong",
		"chazi",
		"tang",
	);
}
