import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("piao_jiao", "up");
	await giveInLine(
		play,
		"ren",
		1,
		...[
			"shuitong",
			"jiandao",
			"gou",
			"shouji",
			"laba",
			"banlang",
			"snowflake",
			"ticket",
			"xianhua",
			"lingshi",
		],
	);
}

export const lost = (play: Play) => giveInLine(play, "ren", 1, "gou", "hongbao");
