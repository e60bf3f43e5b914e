import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Down over his own chin is off, too.
	await play.drag("2siwa", "paidui1", { x: 0.5, y: 0.3 });
	await play.untilOpen();
	await play.drag("3shouzhi", "paidui2");
	await play.untilOpen();
	await play.drag("4jiu", "paidui3");
	await play.untilOpen();
	await play.drag("5haibao", "paidui4");
	await play.untilOpen();
	await play.tap("paidui5");
	await play.untilOpen();
	await play.swipe("paidui6", "down");
	await play.untilOpen();
	await play.drag("8hefan", "paidui7");
	await play.untilOpen();
	await play.drag("9shuipen", "paidui8");
	await play.untilOpen();
	await play.drag("10zhaopian", "paidui9");
	await give(play, "12gongzitiao");
}
