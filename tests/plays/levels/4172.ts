import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "battery", "camera");
	await play.untilOpen();
	await play.swipe("towel", "right");
	await play.wait(0.6);
	await give(play, "thermos", "noodles");
	await play.untilOpen();
	await play.tap("box");
	await give(play, "ribbon", "pillow");
	await play.untilOpen();
	await play.tap("drawer");
	await give(play, "pin", "map");
	await play.untilOpen();
	await play.tap("suitcase");
	await give(play, "sunglasses", "shoes", "phone");
	await play.untilOpen();
	await play.tap("toolbox");
	await give(play, "saw");
	await play.wait(0.8);
	await play.untilOpen();
	await play.swipe("nz", "left");
	await give(play, "stool", "umbrella", "tent", "raincoat");
	await play.untilOpen();
	await play.tap("cupboard");
	await give(play, "pot");
	await play.untilOpen();
	await play.tap("train");
}
