import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the radio", () => play.node("yinxiang").active);
	await play.untilOpen();
	await play.tap("yinxiang");
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 1);
	await choose(play, 1);
}

/** Nothing on the last panel helps. */
export async function lostByTheLastQuestion(play: Play): Promise<void> {
	await chooseRight(play);
	await choose(play, 0);
}
