import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("xian");
	await play.untilOpen();
	await play.tap("xuhang");
	await play.untilOpen();
	await play.tap("hengfu");
	await play.untilOpen();
	await play.tap("baodan");
	await play.untilOpen();
	await play.tap("closeBaodan");
	await play.untilOpen();
	await play.tap("chouti");
	await play.untilOpen();
	await play.tap("shouji");
	await play.untilOpen();
	await play.tap("closeShouji");
	await play.untilOpen();
	await play.tap("zitu");
	await play.untilOpen();
	await play.tap("youxiang");
	await play.untilOpen();
	await play.tap("deng");
	await play.untilOpen();
	await play.tap("chetou");
	await play.untilOpen();
	await play.tap("chepai");
	await play.untilOpen();
	await play.tap("chepigu");
	await play.untilOpen();
	await play.tap("zidong");
	await play.wait(9);
	await give(play, "fan");
}
