import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("shouji", "closeWeiXin");
	await play.untilOpen();
	await play.swipe("chouti", "down");
	await play.untilOpen();
	await play.tapInTurn("xin");
	await play.untilOpen();
	await play.tap("closeXin");
	await give(play, "xiangpi", "xiangpian");
	await play.untilOpen();
	await play.tap("shizhong");
	await give(play, "fangdajing");
	await play.untilOpen();
	await play.tapInTurn("dianshi", "closeTV");
	await play.untilOpen();
	await play.swipe("lian", "right");
	await give(play, "tang");
}
