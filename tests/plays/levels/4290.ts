import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	// The fire is what has to be put out.
	await play.untilOpen();
	await play.drag("Touch/kele", "huo");
	await give(play, "loushao");
	for (const [ice, who] of [
		["bin1", "guo"],
		["bin2", "guo"], // It has had its piece.
		["bin2", "huo"],
	]) {
		await play.untilOpen();
		await play.drag(`Touch/${ice}`, who);
	}
	await give(play, "yifu");
	await play.tapInTurn("chuang");
	await give(play, "niunai", "youshao", "wenyi", "hua", "maozi", "xigua");
}

export const lost = (play: Play) => give(play, "kele", "zhongyao");
