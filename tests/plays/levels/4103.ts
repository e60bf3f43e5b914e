import { TOOLS_4103 } from "../../../game/subLevelCode4/Level4103";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

const TOOLS = byAnswer(TOOLS_4103).filter((name) => !name.includes(">"));

/** Tissue wipes off the mud, and cotton what comes out of the finger. */
export async function won(play: Play): Promise<void> {
	await useTools(play, ["纸巾"], "mud");
	await useTools(play, ["剃刀", "胶带", "鹰嘴钳", "镊子"]);
	await play.wait(2);
	await useTools(play, ["棉花"], "drops");
	await useTools(play, TOOLS.slice(6));
}

/** The nail polish comes when the nails are ready and the rest isn't. */
export const lost = (play: Play) => useTools(play, ["镊子", "指甲剪", "锉刀", "指甲油"]);
