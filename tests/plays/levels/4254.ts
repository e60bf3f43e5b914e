import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("shitou");
	// With the door locked, nobody needs the drill any more.
	await give(play, "yaoshi");
	await play.until("the drill is gone", () => !play.node("Touch/dianzuan").active);
	await give(play, "tizi", "zhizhu", "siwa", "xiangjiaopi", "lajiao", "gou", "fenbi");
}

export const lost = (play: Play) => give(play, "tizi", "chuizi");

export async function lostWithTheDoor(play: Play): Promise<void> {
	await play.untilOpen();
	// Her shrimp lies before the door.
	await play.drag("Touch/dianzuan", "shrimp");
	await play.drag("Touch/dianzuan", "sill6");
}
