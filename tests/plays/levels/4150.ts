import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the last question", () => play.node("select").inPlay && play.node("da_yi").active);
	await play.untilOpen();
	await play.tap("da_yi");
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 1);
	await choose(play, 0);
}
