import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "hua1", "hua2");
	await play.swipe("yizi", "up");
	await play.swipe("chuanglianLeft", "left");
	await play.swipe("chuanglianRight", "right");
	await give(play, "yifu", "maozi", "dizi");
	await play.tap("chuang_hu");
	await play.drag("nan", "chuang_hu");
	await give(play, "yifuNv", "touzan", "beizi", "lajitong", "xiezi");
}
