import { SNACKS } from "../../../game/subLevelCode4/Level4068";
import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("dayi", "down");
	await play.drag("Touch/jiandao", "bengdai");
	for (const name of SNACKS) await play.tap(name);
}
