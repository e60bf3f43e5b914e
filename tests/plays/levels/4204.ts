import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "sz", "wn", "tm", "s");
	await play.swipe("shu", "left");
	await play.tap("cao");
	await play.wait(0.2);
	await give(play, "zzw", "jly", "kb", "wykd", "wy", "yun");
}

export const lost = (play: Play) => give(play, "sz", "wuya");
