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
	for (const dirt of ["foam", "floor"]) {
		await play.untilOpen();
		await play.drag("Touch/mop", dirt);
	}
	await give(play, "rag");
	await play.tapInTurn("tap");
	await play.drag("nv", "bath");
}
