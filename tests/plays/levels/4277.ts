import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "tang", "shaozi", "doufu");
	await play.untilOpen();
	await play.tap("nv");
	await play.untilOpen();
	await play.tap("men");
	await play.untilOpen();
	await play.tap("chuanghu");
	await give(play, "shuihu");
	await play.untilOpen();
	await play.tap("maozi");
	await play.untilOpen();
	await play.tap("yifu");
	await give(play, "meihua", "cha", "xue");
}

export const lost = (play: Play) => give(play, "tang", "niubie");
