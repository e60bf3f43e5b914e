import { TOOLS_4103 } from "../../../game/subLevelCode4/Level4103";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

const byAnswer = Object.entries(TOOLS_4103)
	.sort(([, a], [, b]) => Number(a.answerId) - Number(b.answerId))
	.map(([name]) => name);

export const won = (play: Play) => useTools(play, byAnswer);

/** The nail polish comes when the nails are ready and the rest isn't. */
export const lost = (play: Play) => useTools(play, ["指甲剪", "锉刀", "指甲油"]);
