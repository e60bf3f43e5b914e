import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "mhq", "wazi", "tandong", "shouji", "naizui", "maozi", "cezhi", "jinlianzi", "anquanchui");
	for (const who of ["ying_xiang", "ren14", "ren11"]) {
		await play.untilOpen();
		await play.tap(who);
	}
}
