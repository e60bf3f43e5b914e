import { COOLING } from "../../../game/subLevelCode4/Level4169";
import type { Play } from "../../support/play";
import { give } from "../giving";

/** Hot water must have been in the fridge. */
export async function won(play: Play): Promise<void> {
	await give(play, ...COOLING, "plug", "bingxiang");
	await play.untilOpen();
	await play.drag("Touch/pshui", "3kongtiao");
	await give(play, "shui");
	await play.tapInTurn("chuang_1", "men");
}

/** On hot stones it is steam. */
export async function lost(play: Play): Promise<void> {
	await give(play, "shu");
	await play.untilOpen();
	await play.drag("Touch/pshui", "lu_zi");
}

export async function lostAtTheDoor(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
}
