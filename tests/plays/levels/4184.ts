import type { Play } from "../../support/play";
import { shareOut } from "../doors";

export async function won(play: Play): Promise<void> {
	await play.until("the door", () => play.node("touch").active);
	// The first pair waits for whoever looks for the hat first.
	await play.wait(6);
	await play.tap("find");
	await shareOut(play);
}

export const lost = (play: Play) => shareOut(play, 5);
