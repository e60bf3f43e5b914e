import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the hand", () => play.node("shou").inPlay);
	await play.untilOpen();
	// She may be patted at once.
	await play.tap("huan_huan2");
}
export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 1);
}
export async function lostAtLast(play: Play): Promise<void> {
	await chooseRight(play);
	await choose(play, 1);
}
