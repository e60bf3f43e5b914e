import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("niao");
	await play.wait(1);
	await give(play, "siwa", "yifu", "daizi", "regou", "henfu", "dfmz", "chazi", "shuzhi", "weiba");
	await play.untilOpen();
	// She jumps as soon as the table is out of her way.
	await play.drag("Touch/zhuozi", "ground", { x: 0.97, y: 0.15 });
}
