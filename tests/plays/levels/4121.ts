import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("chuang_hu");
	await give(play, "shanzi", "xigua", "bingbang", "diannao", "shouji", "maojin", "jiandao");
	await play.untilOpen();
	await play.tap("nan");
	await give(play, "tuisao", "xiezhungshui", "xilianpen");
}
