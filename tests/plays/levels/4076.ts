import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("phone");
	await play.wait(0.5);
	await play.tap("xia_dan");
	await play.untilThere("shi_fu");
	await play.drag("Touch/wrench", "shi_fu");
	await play.wait(3);
	await play.drag("Touch/gloves", "nv");
	await give(play, "bottle", "peel", "can", "sock", "red", "blue", "green", "brush");
	await play.drag("Touch/mop", "foam");
	await play.drag("Touch/mop", "floor");
	await give(play, "sponge");
	await play.tapInTurn("tap");
	await play.drag("nv", "bath");
}
