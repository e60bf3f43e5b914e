import { TOOLS_4103 } from "../../../game/subLevelCode4/Level4103";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

export const won = (play: Play) => useTools(play, byAnswer(TOOLS_4103));

/** The nail polish comes when the nails are ready and the rest isn't. */
export const lost = (play: Play) => useTools(play, ["镊子", "指甲剪", "锉刀", "指甲油"]);
