import { TOOLS_4214 } from "../../../game/subLevelCode4/Level4214";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

export const won = (play: Play) => useTools(play, Object.keys(TOOLS_4214));

/** The needle is used on a foot that is still in plaster. */
export const lost = (play: Play) => useTools(play, ["石膏钻头", "针"]);
