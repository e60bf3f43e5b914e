import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the ring", () => play.node("mfd").inPlay);
	await play.untilOpen();
	await play.drag("mfd", "nz");
}
export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 2);
	await choose(play, 0);
}
export async function lostInTheWind(play: Play): Promise<void> {
	await chooseRight(play, 3);
	await choose(play, 1);
}
export async function lostAtLast(play: Play): Promise<void> {
	await chooseRight(play);
	await choose(play, 0);
}
