import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "xie", "daqi", "nai", "lanqiu");
	await play.tapInTurn("chuang");
	await give(play, "gongji", "guapi", "xiedian", "miji", "bozi");
	await play.untilOpen();
	await play.swipe("nan", "up");
	await give(play, "dizi");
}
