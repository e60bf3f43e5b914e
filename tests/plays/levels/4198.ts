import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		...[
			"zhizhuwang",
			"qiang",
			"diban",
			"chuanghu",
			"zzch",
			"deng",
			"laoshu",
			"kuangquanshui",
			"nvhai",
			"diannao",
		],
		"nvhaiOver",
	);

/** Where she doesn't stand before it; by then she is calm, and is so again if it is taken back. */
export async function lost(play: Play): Promise<void> {
	await give(play, "qiang", "diban", "chuanghu", "deng", "laoshu", "nvhai");
	await play.untilOpen();
	await play.drag("Touch/yigui", "door");
}
