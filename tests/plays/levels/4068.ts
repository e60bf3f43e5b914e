import { SNACKS } from "../../../game/subLevelCode4/Level4068";
import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("dayi_l", "left");
	await play.swipe("dayi_r", "right");
	await play.swipe("maozi", "up");
	await play.swipe("baozhi", "right");
	await play.drag("Touch/jiandao", "bengdai");
	for (const name of ["shoutibao", "kouzhao", "sha_l", "sha_r", ...SNACKS]) await play.tap(name);
}
