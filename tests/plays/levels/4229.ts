import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "jiangbei", "huaping", "huazhi");
	await play.untilOpen();
	await play.tap("chuang_hu");
	await play.untilOpen();
	await play.tap("huan_huan");
	await give(play, "beizi", "shuji", "xiangnang", "dengzhao", "midai", "lazhu");
}

export const lost = (play: Play) => give(play, "huazhi", "chabei");

export const lostByWiping = (play: Play) => give(play, "ququ", "shoupa");
