import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "1", "2", "3", "4", "5", "6", "7", "8", "9", "11", "baibu");
	await play.drag("mao", "nv1");
	await give(play, "13");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "3");
	await play.drag("mao", "nv1");
}

export const lostAtTheDoor = (play: Play) => give(play, "1", "13");
