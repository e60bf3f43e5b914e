import { WOMEN } from "../../../game/subLevelCode4/Level4169";
import type { Play } from "../../support/play";
import { give } from "../giving";

/** What cools a woman, whoever gets it, in the order of the women. */
const COOLING = ["shu", "watermelon", "wind", "jiandao", "iceCream", "waterPistol"];

/** Hot water must have been in the fridge. */
export async function won(play: Play): Promise<void> {
	for (const [i, key] of COOLING.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${key}`, WOMEN[i]);
	}
	await give(play, "plug", "bingxiang");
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

export async function lostByScalding(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/pshui", "nv5");
}
