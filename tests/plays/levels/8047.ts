import type { Play } from "../../support/play";
import { replyRightly, replyWrongly } from "../replying";

export async function won(play: Play): Promise<void> {
	await replyRightly(play, 1);
	await play.until("the towel on the washstand", () => play.node("got1").inPlay);
	await replyRightly(play, 8);
}
export const lost = (play: Play) => replyWrongly(play, 3);
