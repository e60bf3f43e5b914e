import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The goose needs no helmet.
	await play.drag("Touch/pot", "goose");
	await give(play, "pot");
	await play.untilOpen();
	await play.swipe("bao", "up");
	await give(play, "phone");
	await play.tapInTurn("tv", "radio", "robot", "corn", "mirror", "umbrella", "book");
	await give(play, "broom");
	await play.untilOpen();
	await play.swipe("gui_zi", "left");
	await play.tapInTurn("coat", "curtain", "clock");
}
