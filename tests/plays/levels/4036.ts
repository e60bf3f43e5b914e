import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// Beside the pot nothing is spoilt.
	await play.untilOpen();
	await play.drag("mogu0", "lanzi");
	await give(play, "baicai", "zhuti");
	await play.untilOpen();
	await play.drag("dao", "liefeng");
	await give(play, "doufu");
	await play.untilOpen();
	await play.drag("wazi", "lanzi");
	await play.untilOpen();
	await play.drag("dao", "gen");
	await give(play, "mogu", "haidai", "yu", "gouliang");
	await play.untilOpen();
	await play.tap("yushimen");
	await give(play, "zhu", "luobo", "niudu");
	await play.untilOpen();
	await play.tap("guizi");
	await play.untilOpen();
	await play.drag("dao", "jirou");
	await give(play, "jitui", "maojin");
	await play.untilOpen();
	await play.swipe("gang", "down");
	await give(play, "niuyou", "hebaodan", "huasheng", "miantiao");
	await play.untilOpen();
	await play.drag("nv", "guoRect");
}

export const lost = (play: Play) => give(play, "baicai", "mogu0");
