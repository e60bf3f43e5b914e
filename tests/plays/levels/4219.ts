import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// Onto the bear that looks out of the box.
	await play.drag("Touch/jianjiaoji", "in the box", { x: 0.72, y: 0.4 });
	await give(play, "shouji");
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
