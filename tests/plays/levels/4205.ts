import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tap("cl");
	await play.untilOpen();
	await play.tap("kg");
	await give(play, "phone", "radio", "book", "shuzhi");
}

export const lost = (play: Play) => give(play, "water");
