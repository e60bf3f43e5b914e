import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "guitar", "cap", "paper", "form", "garlic", "broom", "camera");
	await play.untilOpen();
	await play.swipe("tag", "right");
}
