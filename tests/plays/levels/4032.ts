import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("gu");
	await play.untilOpen();
	await play.tap("bingqilin");
	await play.untilOpen();
	await play.tap("dengpao");
	await give(play, "dao");
	await play.untilOpen();
	await play.tap("xigua2");
	await play.untilOpen();
	await play.tap("chatou");
	await give(play, "jiubei1", "jiubei2", "jiubei3");
	await play.untilOpen();
	await play.tap("yanlei");
	await play.untilOpen();
	await play.tap("xie1");
	await play.untilOpen();
	await play.tap("xie2");
}
