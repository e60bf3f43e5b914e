import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("door", "left");
	await play.drag("Lying/shower", "cake");
	await play.drag("Touch/cat", "bird");
	await give(play, "feather", "brush", "remote", "mustard", "chicken", "crayfish");
	await play.drag("Touch/cat", "nvyou");
}

export const lost = (play: Play) => give(play, "brush", "paint");
