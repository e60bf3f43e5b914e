import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// A chair makes nobody taller: it goes back.
	await play.untilOpen();
	await play.drag("Touch/stool", "dangang");
	await give(play, "boots", "dqt", "nai");
	await play.untilOpen();
	await play.tap("fridge");
	await give(play, "shoot");
	await play.untilOpen();
	await play.tap("chuanghu");
	await give(play, "dough", "bun");
	await play.untilOpen();
	await play.swipe("ljt", "up");
	await give(play, "wig");
	await play.untilOpen();
	await play.swipe("drawer", "down");
	await give(play, "insole", "noodles");
	await play.untilOpen();
	await play.swipe("tou", "up");
	await play.untilOpen();
	await play.drag("nanren", "dangang");
}
