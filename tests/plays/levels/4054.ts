import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// A hand on the door comes too early, and changes nothing.
	await play.tapInTurn("door");
	await give(play, "bricks", "can", "stool", "parcel", "iou", "bulb");
	await play.swipe("chezhao", "up");
	await give(play, "scooter", "ice");
	await play.tapInTurn("bingxiang");
	await give(play, "carton", "rags");
	// His face is still a rich man's: the bell waits for it.
	await give(play, "bell", "glove", "bell");
}

export const lost = (play: Play) => give(play, "bricks", "bell");
