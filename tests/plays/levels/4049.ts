import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "niunai", "shubao", "saoba");
	await play.untilOpen();
	await play.swipe("bingxiang", "right");
	await give(play, "cai");
	await play.untilOpen();
	await play.drag("money", "nainai");
	await play.untilOpen();
	await play.drag("money", "podong");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.untilOpen();
	await play.drag("money", "shuigang");
	await play.untilOpen();
	await play.drag("money", "guzi");
	await play.untilOpen();
	await play.drag("money", "dianhua");
	await give(play, "huan");
}

export const lost = (play: Play) => give(play, "diannao");

export const lost2 = (play: Play) => give(play, "niunai", "huan");
