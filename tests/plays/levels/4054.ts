import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// A hand on the door comes too early, and changes nothing.
	await play.tapInTurn("door");
	await give(play, "newspaper", "can", "brick", "cookie", "paperclip", "candle");
	await play.swipe("chezhao", "up");
	await give(play, "rollerSkate", "ice");
	await play.tapInTurn("bingxiang");
	await give(play, "cup", "rock", "bandage", "bell");
}

export const lost = (play: Play) => give(play, "newspaper", "bell");
