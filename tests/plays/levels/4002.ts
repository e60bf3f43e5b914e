import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("jiuping", "lg1");
	await give(play, "dog");
	await play.untilOpen();
	await play.drag("liulian", "lg3");
	await play.untilOpen();
	await play.swipe("tanzi", "up");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("money", "lg4");
	await play.untilOpen();
	await play.drag("yalin", "lg5");
	await play.untilOpen();
	await play.tap("zhong1");
	await play.wait(1);
	await play.untilOpen();
	// Hands of a clock may be pulled to any side.
	await play.swipe("shizhong", "down");
	await play.untilOpen();
	await play.tap("guizi");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("fangchangzheng", "lg7");
	await play.untilOpen();
	await play.drag("fengmi", "lg8");
	await play.untilOpen();
	await play.drag("liubingxie", "lg9");
	await play.untilOpen();
	await play.swipe("lajitong", "up");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("lajidai", "lg10");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("jiuping", "lg1");
	await play.untilOpen();
	await play.drag("toubao", "lg2");
}
