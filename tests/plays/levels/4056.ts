import type { Play } from "../../support/play";
import { swipe } from "../../support/touch";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "weiqun", "yifu", "diannao", "huazhuangpin");
	await play.untilOpen();
	await play.tap("guizi");
	await give(play, "zhaopin", "wan", "saoba");
	await play.untilOpen();
	// From its middle, close to the husband's ear: he stays where he is.
	swipe(play.node("yigui"), "left");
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
