import type { Play } from "../../support/play";
import { shareOut } from "../doors";

export async function won(play: Play): Promise<void> {
	await play.until("the door", () => play.node("touch").active);
	await play.tap("find");
	await shareOut(play);
}

/** Leaves it closed. */
export const lost = (play: Play) => shareOut(play);
