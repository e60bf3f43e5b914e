import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn("gu", "bingqilin", "dengpao");
	await give(play, "dao");
	await play.tapInTurn("xigua2", "chatou");
	await give(play, "jiubei1", "jiubei2", "jiubei3");
	await play.tapInTurn("yanlei", "xie1", "xie2");
}
