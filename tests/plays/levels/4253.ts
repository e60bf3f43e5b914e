import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"shou",
		"lian",
		"anquandai",
		"daizi",
		"tousha",
		"xianglian",
		"shouji2",
		"suolian",
		"nv",
		"xi",
		"naima",
	);
	await play.until("Touch/naiShou", () => play.node("Touch/naiShou").inPlay);
	await give(play, "naiShou");
}
