import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("boy");
	await give(play, "niunai", "shubao", "saoba");
	await play.untilOpen();
	await play.swipe("bingxiang", "right");
	await give(play, "cai");
	await play.untilOpen();
	await play.drag("money", "nainai");
	await play.untilOpen();
	await play.drag("money", "podong");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.untilOpen();
	await play.drag("money", "shuigang");
	await play.untilOpen();
	await play.drag("money", "guzi");
	await play.untilOpen();
	await play.drag("money", "dianhua");
	await play.untilOpen();
	// Both ways are right: to bring the one to the other, and to press the cousin.
	await play.tap("boy");
}

export async function lostBySpoiling(play: Play): Promise<void> {
	await give(play, "niunai", "diannao");
	// Only the exchange ends the week, spoilt as it is.
	await play.untilOpen();
	await play.tap("boy");
	await play.untilOpen();
	await play.drag("girl", "nainai");
	await play.untilOpen();
	await play.drag("boy", "girl");
}

export async function lostTooEarly(play: Play): Promise<void> {
	await give(play, "niunai");
	await play.untilOpen();
	await play.drag("girl", "boy", { x: 0.5, y: 0.5 });
}
