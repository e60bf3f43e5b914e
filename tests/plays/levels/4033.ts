import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "antenna", "sheng_zi_1", "ku_cha", "chains", "spaghetti", "si_wa");
	await give(play, "paperRoll", "telescope", "baguetteBread");
	await play.swipe("xiangzi", "up");
	await give(play, "scarf");
}

export const lost = (play: Play) => give(play, "spaghetti", "balloon");
