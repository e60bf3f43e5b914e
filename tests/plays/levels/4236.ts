import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) => give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "10");

// She warns at first.
export const lost = (play: Play) => give(play, "1", "2", "9", "9");

export async function lostAtTheDoor(play: Play): Promise<void> {
	await give(play, "1", "10");
	await play.wait(1);
	await give(play, "10");
}
