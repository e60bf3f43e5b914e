import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "cheese", "peg", "xiezi", "huaibiao");
	await play.untilOpen();
	await play.tap("deng");
	await give(play, "juanzhi", "cat", "foot");
}

export const lost = (play: Play) => give(play, "peg", "fancai");

export const lostByTheNoise = (play: Play) => give(play, "megaphone");
