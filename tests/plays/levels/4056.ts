import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "weiqun", "yifu", "diannao", "huazhuangpin");
	await play.untilOpen();
	await play.tap("guizi");
	await give(play, "zhaopin", "wan", "saoba");
	await play.untilOpen();
	await play.swipe("yigui", "left");
	await give(play, "weiqun2");
	await play.untilOpen();
	await play.tap("chouti");
	await give(play, "zhangben");
	await play.untilOpen();
	await play.drag("nan", "nv");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "weiqun", "yifu");
	await play.untilOpen();
	await play.drag("nv", "nan");
}
