import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("nv2");
	await give(play, "zhituan1", "zhijin", "shachong");
	await play.tapInTurn("chuang", "bao");
	await give(play, "siwa", "zhituan2"); // The first one is refused.
	await play.tapInTurn("lajitong");
	await give(play, "xiangshui", "siwa", "yifu", "sai", "shuye");
}
