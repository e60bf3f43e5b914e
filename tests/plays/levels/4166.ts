import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the butterfly", () => play.node("hu_dieDarg").active);
	await play.untilOpen();
	await play.drag("hu_dieDarg", "niang_niang_6");
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 1);
}
