import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "bucket", "coat", "anchor");
	await play.untilOpen();
	await play.swipe("glovebox", "up");
	await play.untilOpen();
	await play.tap("phone");
	await play.untilOpen();
	await play.swipe("blindfold", "right");
	await play.untilOpen();
	await play.drag("Touch/honey", "road");
	await play.untilOpen();
	await play.swipe("shade", "down");
	await play.untilOpen();
	await play.drag("blue", "red");
	await play.untilOpen();
	await play.drag("red", "cab");
	await play.untilOpen();
	await play.swipe("lever", "down");
	await give(play, "yarn", "parachute", "tea");
}

async function drag(play: Play, item: string, taker: string): Promise<void> {
	await play.untilOpen();
	await play.drag(item, taker);
}

export const lost = (play: Play) => drag(play, "Touch/honey", "cab");
export const lostOnTheTruck = (play: Play) => drag(play, "Touch/honey", "bed");
export const lostBird = (play: Play) => drag(play, "blue", "wiper");
