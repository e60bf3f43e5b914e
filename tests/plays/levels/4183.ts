import type { Play } from "../../support/play";
import { shareOut } from "../doors";

/** Opens the curtain when he is reminded of it. */
export async function won(play: Play): Promise<void> {
	await shareOut(play);
	await play.until("the reminder", () => !play.node("touch").active);
	await play.untilOpen();
	await play.tap("find");
}

/** Leaves it closed. */
export const lost = (play: Play) => shareOut(play);
