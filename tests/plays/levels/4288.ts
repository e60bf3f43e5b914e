import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("nv2");
	await give(play, "zhituan1", "zhituan2", "zhijin", "shachong");
	await play.tapInTurn("chuang", "bao");
	await give(play, "siwa", "xiangshui", "siwa", "yifu", "sai", "shuye"); // refused at first
	await play.tapInTurn("lajitong");
}
