import type { Play } from "../../support/play";
import { replyRightly, replyWrongly } from "../replying";

export const won = (play: Play) => replyRightly(play, 8);
export const lost = (play: Play) => replyWrongly(play, 3);
