import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "jianjiaoji", "shouji", "tanzi", "dice", "milagao", "mosquito");
	for (const one of ["chuang_hu", "dian_shi"]) {
		await play.untilOpen();
		await play.tap(one);
	}
	await give(play, "butter", "hua");
}

export const lost = (play: Play) => give(play, "tanzi", "zhongluo");
export const lostByTheClock = (play: Play) => give(play, "naozhong");
