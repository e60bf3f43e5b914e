import type { Play } from "../../support/play";
import { give, itemOf } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "gangling", "yundongxie", "nvshengbao", "tanlidai");
	await play.untilOpen();
	// Pulled down by her head she squats, and keeps her headphones.
	await play.drag(itemOf(play, "erji"), "nvhsheng");
	await play.untilOpen();
	await play.drag(itemOf(play, "erji"), "nan");
	await give(play, "jiaodai", "lajidai", "yujiaqiu", "xiangshui");
}

export const lost = (play: Play) => give(play, "nvshengbao", "hanbao");
export const lostByTheMassage = (play: Play) => give(play, "jinmoqiang");
