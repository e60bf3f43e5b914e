import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The slide itself can be soaped.
	await play.drag("Touch/feizao", "slide");
	await give(play, "huasa", "matongsai", "muyulu", "laoshu", "chongshui", "zhangyu", "wazi");
}
export const lost = (play: Play) => give(play, "huasa", "hongshu");
export const lostByTheRock = (play: Play) => give(play, "shitou");
