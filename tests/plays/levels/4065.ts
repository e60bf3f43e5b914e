import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tiegan", "tietong", "ganglin", "luntai", "dianshan");
	// Water goes into the bucket that hangs there.
	await play.untilOpen();
	await play.drag("Touch/shuitong", "3tietong");
	await give(play, "chouxie", "liuxingchui");
	await play.untilOpen();
	await play.swipe("chuanlian", "right");
	await give(play, "shitou", "yaling", "chengzi1", "hamigua", "xigua", "gou");
}
