import { TOOLS_4103 } from "../../../game/subLevelCode4";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

const byAnswer = [...TOOLS_4103].sort((a, b) => a.answerId - b.answerId).map((tool) => tool.name);

export const won = (play: Play) => useTools(play, byAnswer);

/** The nail polish comes when the nails are ready and the rest isn't. */
export const lost = (play: Play) => useTools(play, ["指甲剪", "锉刀", "指甲油"]);
