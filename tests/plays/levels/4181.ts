import type { Play } from "../../support/play";
import { giveInLine } from "../giving";

export async function won(play: Play): Promise<void> {
	await giveInLine(play, "nv", 2, "hat", "glasses", "scarf", "brush", "nose", "necktie");
	await play.untilOpen();
	await play.drag("Touch/sock", "fei");
	await giveInLine(play, "nv", 9, "lens", "cupcake");
	await play.untilOpen();
	await play.swipe("folder", "right");
	await play.untilOpen();
	await play.drag("Touch/key", "safe");
	await giveInLine(play, "nv", 11, "photo");
}
