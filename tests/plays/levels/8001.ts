import type { Play } from "../../support/play";
import { replyRightly, slipOnce } from "../replying";

export const won = (play: Play) => replyRightly(play, 10);

export const lost = (play: Play) => slipOnce(play, 10);
