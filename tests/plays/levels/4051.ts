import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.wait(4);
	await give(play, "pibian");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "jingu");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "jingzi");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("fish");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("fish");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
}

export async function lostWithoutTheWhip(play: Play): Promise<void> {
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
}

export async function lostByTheFish(play: Play): Promise<void> {
	await play.wait(4);
	await give(play, "pibian");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "jingu");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "jingzi");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("in");
}
