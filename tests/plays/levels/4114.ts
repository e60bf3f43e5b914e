import { TOOLS_4114 } from "../../../game/subLevelCode4/Level4114";
import type { Play } from "../../support/play";
import { byAnswer, useTools } from "../tools";

export const won = (play: Play) => useTools(play, byAnswer(TOOLS_4114));

/** Clothes don't make the man. */
export const lost = (play: Play) => useTools(play, ["剃刀", "剪刀", "面膜", "西装"]);
