import type { Play } from "../../support/play";
import { give } from "../giving";

const stops = ["beizi", "xiangzi", "xie", "yongyi", "deng"];

export async function won(play: Play): Promise<void> {
	await give(play, ...stops);
	await play.tapInTurn("dishang");
}

export const lost = (play: Play) => give(play, "beizi", "guaizhang");

export async function lostAtTheEnd(play: Play): Promise<void> {
	await give(play, ...stops);
	await play.tapInTurn("nvren");
}
