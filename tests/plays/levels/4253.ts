import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "shou", "daizi", "xianglian", "shouji2");
	await play.tapInTurn("naima");
	await give(play, "tousha", "anquandai", "suolian", "xi");
	await play.tapInTurn("lian", "jiao");
	await give(play, "naiShou");
}
