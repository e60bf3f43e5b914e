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
	await play.untilOpen();
	await play.drag("boy", "girl");
}

/** Then a press on either is enough, or to drag one of them anywhere. */
export async function lostByPressing(play: Play): Promise<void> {
	await give(play, "haibao");
	await play.untilOpen();
	await play.tap("boy");
}

export async function lostByPulling(play: Play): Promise<void> {
	await give(play, "huazhuangpin");
	await play.untilOpen();
	await play.drag("girl", "nainai");
}

export async function lostTooEarly(play: Play): Promise<void> {
	await give(play, "niunai");
	await play.untilOpen();
	await play.drag("girl", "boy");
}
