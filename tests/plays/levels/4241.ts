import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4", "5");
	await play.untilOpen();
	await play.tap("taiyi");
	await give(play, "6", "7", "8", "9", "10", "11", "12", "13", "14");
}

export const lost = (play: Play) => give(play, "1", "2", "14");
