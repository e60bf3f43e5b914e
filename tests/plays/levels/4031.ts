import type { Play } from "../../support/play";
import { choose, chooseRight } from "../choosing";

export async function won(play: Play): Promise<void> {
	await choose(play, 0);
	await play.until("the second one", () => play.node("xiao_mei").active);
	await play.untilOpen();
	await play.drag("jian_dao", "xiao_mei");
	await chooseRight(play);
}

/** Who has kept her hair can't be sent away. */
export async function lost(play: Play): Promise<void> {
	for (const choice of [0, 1, 0, 0]) await choose(play, choice);
}
