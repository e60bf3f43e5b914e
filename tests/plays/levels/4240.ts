import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12");
	await play.untilOpen();
	await play.drag("taiyi", "chuang_hu");
	await give(play, "14");
}

export const lost = (play: Play) => give(play, "5", "6", "14");
