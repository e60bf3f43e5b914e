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

/** Where she doesn't stand before it. */
export async function lost(play: Play): Promise<void> {
	await give(play, "qiang");
	await play.untilOpen();
	await play.drag("Touch/yigui", "door");
}
