import { TOOLS_4103 } from "../../../game/subLevelCode4/Level4103";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

/** The mud is too much for the tissue, which is refused at first. */
export const won = (play: Play) => useTools(play, ["纸巾", ...byAnswer(TOOLS_4103)]);

/** The nail polish comes when the nails are ready and the rest isn't. */
export const lost = (play: Play) => useTools(play, ["镊子", "指甲剪", "锉刀", "指甲油"]);
