import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Nobody needs a quilt yet.
	await play.drag("Touch/quilt", "lp");
	await give(play, "coffee");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "kit", "bulb");
	await play.untilOpen();
	await play.tap("gui_zi");
	await give(play, "gloves", "mouth", "soap", "cloth", "towel", "quilt", "sheet");
}
