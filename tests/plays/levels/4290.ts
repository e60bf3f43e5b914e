import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "kele", "loushao");
	for (const [ice, who] of [
		["bin1", "guo"],
		["bin2", "guo"], // It has had its piece.
		["bin2", "nan"],
	]) {
		await play.untilOpen();
		await play.drag(`Touch/${ice}`, who);
	}
	await give(play, "yifu");
	await play.tapInTurn("chuang");
	await give(play, "niunai", "youshao", "wenyi", "hua", "maozi", "xigua");
}

export const lost = (play: Play) => give(play, "kele", "zhongyao");
