import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("shiyou");
	await give(play, "zhituan1", "zhituan2", "zhijin", "shachong");
	await play.tapInTurn("chuang", "bao");
	await give(play, "takeout", "shuye", "yifu", "sai", "siwa", "lajitong");
}
