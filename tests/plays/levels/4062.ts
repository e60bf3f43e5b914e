import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await comesOut(play);
	await chooseRight(play);
}

export async function lost(play: Play): Promise<void> {
	await comesOut(play);
	for (let card = 0; card < 6; card++) await choose(play, 0);
}

async function comesOut(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("wuyun", "wugongjing");
	await play.until("the pearl", () => play.node("fshh").active);
	await play.untilOpen();
	await play.drag("fshh", "wugongjing");
}
