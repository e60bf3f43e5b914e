import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "shou", "lian", "daizi", "tousha", "xianglian", "shouji2", "naima");
	await give(play, "anquandai", "suolian", "nv", "xi");
	await play.until("Touch/naiShou", () => play.node("Touch/naiShou").inPlay);
	await give(play, "naiShou");
}
