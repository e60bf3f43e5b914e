import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// These two need no pole.
	await give(play, "hulaquan", "gou", "tiegunzi", "gangling", "luntai");
	// The pole takes it as well as he does.
	await play.untilOpen();
	await play.drag("Touch/shuitong", "along the pole");
	await give(play, "yaling", "xigua", "shadai", "chuizi");
	await play.untilOpen();
	await play.tap("chuang-lian");
	await give(play, "tielian");
}
