import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the ring", () => play.node("mfd").inPlay);
	await play.untilOpen();
	await play.drag("mfd", "nz");
}
export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 1);
	await choose(play, 0);
}
