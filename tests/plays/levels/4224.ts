import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// He is no help before the water is gone.
	await play.drag("nan_ren", "nv");
	for (const one of ["tv", "paper", "duck"]) await play.tap(one);
	await give(play, "xiguan", "shuiqiang", "haimian", "wazi", "shouji", "peng", "qiqiu", "beizi");
	await play.tap("chuang_hu");
	await play.drag("nan_ren", "nv");
}
