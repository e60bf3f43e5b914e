import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.wait(7);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "4058_3_2");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await give(play, "4058_5_3");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "4058_7_5");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
}

export async function lostByRefusingAll(play: Play): Promise<void> {
	await play.wait(7);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await play.untilOpen();
	await play.tap("out");
}

export async function lostByTheBoy(play: Play): Promise<void> {
	await play.wait(7);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await give(play, "4058_3_2");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(6);
	await give(play, "4058_5_3");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
	await play.wait(6);
	await give(play, "4058_7_5");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("in");
	await play.wait(4);
	await play.untilOpen();
	await play.tap("out");
}
