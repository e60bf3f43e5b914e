import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// He is no help before the water is gone.
	await play.drag("nan_ren", "nv");
	for (const one of ["tv", "paper", "duck"]) await play.tap(one);
	// Tears can be caught where they come from.
	await play.drag("Touch/haimian", "nv");
	await give(play, "xiguan", "shuiqiang", "wazi", "shouji", "peng", "qiqiu", "beizi");
	await play.tap("chuang_hu");
	await play.drag("nan_ren", "nv");
}
