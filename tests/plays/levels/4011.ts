import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("all of her");
	await play.wait(2);
	await play.untilOpen();
	await play.tap("all of her");
	await play.wait(2);
	await play.untilOpen();
	await play.tap("all of her");
	await play.wait(3);
	await give(play, "qiu", "dingpa", "6shuihu");
	await play.untilThere("5qingsong_bao");
	await play.drag("5qingsong_bao", "7gu");
	await give(play, "7lajiao", "7shizi", "8yazi_jiao");
	await play.untilOpen();
	await play.swipe("man", "up");
	await play.wait(1);
	await give(play, "2taiyang");
}
