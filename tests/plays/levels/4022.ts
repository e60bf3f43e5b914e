import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "guaiz", "qiubang1", "gangjin1", "lingdai1", "she2");
	await play.untilOpen();
	// Its far rail is the bridge as well.
	await play.drag("youyongquan", "bridge", { x: 0.74, y: 0.93 });
	await play.untilOpen();
	await play.swipe("cao", "up");
	await play.wait(1);
	await give(play, "huluobo1");
	await play.untilOpen();
	await play.drag("futou", "yizi");
	await play.wait(1);
	await give(play, "muban1");
	await play.untilOpen();
	await play.drag("futou", "shu");
	await play.wait(1);
	await give(play, "mutou1");
	await play.untilOpen();
	await play.tap("bingxiang");
	await play.wait(1);
	await give(play, "boliping1");
	await play.untilOpen();
	await play.drag("rou1", "eyu");
	await play.wait(4);
	await give(play, "eyu1");
}

/** Where the next pieces of the way will lie, and she doesn't stand yet. */
const AHEAD = { x: 0.6, y: 0.6 };

export async function lostByTheMeat(play: Play): Promise<void> {
	await give(play, "guaiz");
	await play.untilOpen();
	await play.tap("bingxiang");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("rou1", "rails", AHEAD);
}

export async function lostByTheAxe(play: Play): Promise<void> {
	await give(play, "guaiz");
	await play.untilOpen();
	await play.drag("futou", "rails", AHEAD);
}
