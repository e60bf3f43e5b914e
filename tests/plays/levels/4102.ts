import { TOOLS_4102 } from "../../../game/subLevelCode4/Level4102";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

/** On her other foot the shoe does no harm, and isn't taken. */
export async function won(play: Play): Promise<void> {
	await useTools(play, ["高跟鞋"], "good foot");
	await useTools(play, byAnswer(TOOLS_4102));
}

/** The shoe comes too early. */
export const lost = (play: Play) => useTools(play, ["针刺", "指甲剪", "高跟鞋"]);

/** So does the ointment. */
export const lostByOintment = (play: Play) => useTools(play, ["镊子", "药膏"]);
