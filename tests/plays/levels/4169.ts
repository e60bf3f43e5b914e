import { COOLING } from "../../../game/subLevelCode4/Level4169";
import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, ...COOLING);
	await play.tapInTurn("chuang_1", "men");
}

export const lost = (play: Play) => give(play, "shu", "pshui");

export async function lostAtTheDoor(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
}
