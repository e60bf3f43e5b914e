import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// Either light does for the bulb and for the plug, but the bulb comes first; so it is with the drinks.
	await play.untilOpen();
	await play.drag("Touch/candle", "chatou");
	await play.drag("Touch/lamp", "taideng");
	await play.drag("Touch/candle", "chatou");
	await give(play, "dianshi", "bingxiang");
	await play.drag("Touch/tea", "pijiu");
	await play.drag("Touch/wine", "kafei");
	await give(play, "shouji", "qiche", "zhong", "xie", "diban", "qiang");
}
