import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "yifu", "zazhi", "niao", "chatou", "nuanbaobao", "shuihu1", "shuihu2");
	await play.tapInTurn("yueliang", "kongtiao");
	await give(play, "redekuai");
}
