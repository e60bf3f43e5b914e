import { TOOLS_4115 } from "../../../game/subLevelCode4/Level4115";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	// Whoever hangs the dress up again hasn't put it on her.
	await useTools(play, ["衣服"], "waiting");
	await useTools(play, byAnswer(TOOLS_4115), "tou");
}

/** The dress comes before the make-up, and her arm is hers as well. */
export async function lost(play: Play): Promise<void> {
	await useTools(play, ["药膏", "沐浴球", "眼影盘"], "tou");
	await useTools(play, ["衣服"], "hand");
}
