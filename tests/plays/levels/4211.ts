import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "lajitong", "zhiwu", "haibao");
	await play.untilOpen();
	await play.tap("nan");
	await play.untilThere("maojin");
	await play.drag("maojin", "straps", { x: 0.2, y: 0.5 });
	await play.untilOpen();
	await play.tap("jian_xiu_kou");
	await give(play, "koudai", "yujiaku", "maozi", "baobao", "shuiping");
}

export const lost = (play: Play) => give(play, "zhiwu", "xiangshui");
export const lostInTheDark = (play: Play) => give(play, "dengpan");
