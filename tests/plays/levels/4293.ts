import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "calendar", "bone", "shengcai", "money", "shoe", "book");
	await play.untilOpen();
	await play.tap("lanzi");
	await give(play, "hongjiu", "soap", "hongshu", "chazi");
}

export const lost = (play: Play) => give(play, "calendar", "shitou");
