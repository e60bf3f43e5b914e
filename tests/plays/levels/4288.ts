import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("nv2");
	await give(play, "zhituan1", "zhijin", "shachong");
	await play.tapInTurn("chuang", "bao");
	await play.drag("Touch/siwa", "nv");
	// She refuses whatever she is given now; the bin doesn't.
	await play.drag("Touch/zhituan2", "nv", { x: 0.5, y: 0.85 });
	await play.drag("Touch/zhituan2", "lajitong");
	await play.tapInTurn("lajitong");
	await give(play, "xiangshui", "siwa", "yifu", "sai");
	// Where the paper was.
	await play.untilOpen();
	await play.drag("shuye", "juan");
}
