import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "zhanglang", "tuoba", "laoshu", "shouzhuo");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "youhua", "deng", "jingzi");
}

export const lost = (play: Play) => give(play, "tuoba", "xue");
