import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zhanglang", "tuoba", "laoshu", "shouzhuo");
	await play.untilOpen();
	await play.tapInTurn("chuang_hu", "deng");
	await give(play, "youhua");
	await play.untilOpen();
	await play.drag("Touch/jingzi", "gou_zi");
}

/** She won't have a mirror near her. */
export async function lost(play: Play): Promise<void> {
	await give(play, "tuoba");
	await play.untilOpen();
	await play.drag("Touch/jingzi", "nv");
}
