import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// Soup instead of ice cream, and an apple instead of the chilli: that makes sense as well.
	await play.untilOpen();
	await play.drag("Touch/pot", "ice");
	await play.drag("Touch/apple", "xiaomei");
	await give(play, "xiezi", "broom", "cucumber", "fresh", "fan", "cart", "socks");
	// Whoever smokes is meant, too.
	await play.drag("Touch/noSmoking", "smoke");
}
