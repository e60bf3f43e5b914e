import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "jianjiaoji", "shouji");
	await play.untilOpen();
	await play.tap("tan_zi");
	await give(play, "suliaojiazi", "milagao", "jimaodanzi");
	for (const one of ["chuang_hu", "dian_shi"]) {
		await play.untilOpen();
		await play.tap(one);
	}
	await give(play, "butter", "hua");
}

export const lost = (play: Play) => give(play, "shouji", "zhongluo");
export const lostByTheClock = (play: Play) => give(play, "naozhong");
export const lostBesideHer = (play: Play) => play.drag("Touch/naozhong", "ma_ma");
