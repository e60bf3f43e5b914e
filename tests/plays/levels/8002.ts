import type { Play } from "../../support/play";
import { replyRightly, replyWrongly } from "../replying";

export const won = (play: Play) => replyRightly(play, 10);

/** One wrong word is enough. */
export const lost = (play: Play) => replyWrongly(play, 2);
