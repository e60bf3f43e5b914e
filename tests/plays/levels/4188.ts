import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"mhq",
		"wazi",
		"tandong",
		"headphone",
		"naizui",
		"hook",
		"cezhi",
		"mutedBell",
		"jinlianzi",
		"videoGame",
		"jiao",
	);
	await play.untilOpen();
	await play.tap("ren11");
}
