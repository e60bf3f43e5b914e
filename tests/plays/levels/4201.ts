import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "gangling", "erji", "yundongxie", "nvshengbao", "scarf");
	await play.untilOpen();
	await play.swipe("nvhsheng", "down");
	await give(play, "jiaodai", "lajidai", "yujiaqiu", "xiangshui");
}

export const lost = (play: Play) => give(play, "nvshengbao", "hanbao");
export const lostOnTheSofa = (play: Play) => give(play, "jinmoqiang");
