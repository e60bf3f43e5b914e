import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// An apple instead of the chilli, and soup instead of ice cream: that makes sense as well.
	await play.untilOpen();
	await play.drag("Touch/apple", "popo");
	// She has her apple, and gives the soup back.
	await play.drag("Touch/pot", "popo");
	await play.wait(1);
	await play.drag("Touch/pot", "xiaomei");
	await give(play, "xiezi", "broom", "cucumber", "fresh", "fan", "cart", "socks");
	// Whoever smokes is meant, too.
	await play.drag("Touch/noSmoking", "smoke");
}
