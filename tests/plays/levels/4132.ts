import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("matong");
	let cloth = 11;
	for (const spot of [
		"photo",
		"sausages",
		"pizza",
		"balloons",
		"gift",
		"candles",
		"scooter",
		"parrot",
		"toilet",
		"chuanglian",
	]) {
		await play.untilOpen();
		await play.drag(`cloth${cloth--}`, spot);
	}
	await give(play, "bone", "ball1", "ball2", "ball3");
	await play.untilOpen();
	await play.drag("cloth1", "shoes");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("cloth11", "pizza");
	await play.untilOpen();
	await play.drag("cloth10", "shoes");
}
