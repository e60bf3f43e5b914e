import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "garlic", "broom", "bat", "shouzhuo");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "youhua", "wineGlass");
	await play.untilOpen();
	await play.drag("Touch/jingzi", "gou_zi");
}

/** She won't have a mirror near her. */
export async function lost(play: Play): Promise<void> {
	await give(play, "broom");
	await play.untilOpen();
	await play.drag("Touch/jingzi", "nv");
}
