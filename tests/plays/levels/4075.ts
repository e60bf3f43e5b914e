import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "pot");
	await play.untilOpen();
	await play.swipe("bao", "up");
	await give(play, "phone");
	await play.untilOpen();
	await play.tap("tv");
	await play.untilOpen();
	await play.tap("radio");
	await play.untilOpen();
	await play.tap("robot");
	await play.untilOpen();
	await play.tap("corn");
	await play.untilOpen();
	await play.tap("mirror");
	await play.untilOpen();
	await play.tap("umbrella");
	await play.untilOpen();
	await play.tap("book");
	await give(play, "broom");
	await play.untilOpen();
	await play.swipe("gui_zi", "left");
	await play.untilOpen();
	await play.tap("coat");
	await play.untilOpen();
	await play.tap("curtain");
	await play.untilOpen();
	await play.tap("clock");
}
