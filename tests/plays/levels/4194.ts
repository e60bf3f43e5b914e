import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await chooseRight(play);
	await play.until("the ruler", () => play.node("chizi").active);
	await play.untilOpen();
	await play.drag("chizi", "nan2");
}

export async function lost(play: Play): Promise<void> {
	await chooseRight(play, 1);
	await choose(play, 1);
}
