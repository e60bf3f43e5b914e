import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "chaji", "shafa", "jiandao", "shafali", "chuizi", "diban");
	await play.untilOpen();
	await play.tapInTurn("shouji", "xiadan");
	await play.untilOpen();
	await play.swipe("men", "right");
	await give(play, "waimai", "yugang", "zhuomian");
	await play.untilOpen();
	await play.swipe("bingxiangmen", "right");
	await give(play, "bingxiang");
	await play.untilOpen();
	await play.swipe("chuanghu", "right");
	await give(play, "shushang");
	await play.untilOpen();
	await play.tap("guizimen");
	await give(play, "guizi");
}
